namespace Quenmara;

/// <summary>Help, contacts and the language.</summary>
public sealed class Help() : PlainScreen("UI/HubHelp")
{
    protected override string Title => texts.helpTitle;
}
