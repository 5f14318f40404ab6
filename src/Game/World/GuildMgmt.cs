namespace Quenmara;

/// <summary>Developers look at guilds here.</summary>
public sealed class GuildMgmt() : PlainScreen("UI/HubGuild")
{
    protected override string Title => nameof(GuildMgmt);
}
