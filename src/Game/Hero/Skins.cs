namespace Quenmara;

/// <summary>Outfits and their bonuses.</summary>
public sealed class Skins() : PlainScreen("UI/HubSkins")
{
    protected override string Title => texts.skinsTitle;
}
