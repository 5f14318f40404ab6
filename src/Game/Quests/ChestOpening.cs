namespace Quenmara;

/// <summary>A chest opens and shows what it holds.</summary>
public sealed class ChestOpening() : PlainScreen("UI/ChestCommon")
{
    protected override string Title => texts.storyChestTitle;
}
