namespace Quenmara;

/// <summary>What the device alone remembers of a player.</summary>
public sealed class PlayerData
{
    public string domain = "";
    public string userId = "";
    public ApplicationMode appMode;
    public LanguageManager.Language language;

    /// <summary>In degrees.</summary>
    public float vpWheelArrowRotationAngle;

    /// <summary>See <see cref="PlayerWorld.VpWheelExtraSpin"/>.</summary>
    public uint vpWheelExtraSpin;

    public uint combatLoadingTip;
    public uint combatLobbyTip;
    public BotPvp.Difficulty currentBotDifficulty;

    /// <summary>By the enemy's tile.</summary>
    public SortedDictionary<(int x, int y), StoryInfo.ExtraRewardStatus[]> storyModeExtraRewards = [];

    // Times are in seconds since the game's first day, 0 meaning never.
    public uint lastActive;
    public uint[] guideLastActiveDays = [];
    public uint lastRecruitClaimTime;

    public uint[] bestItems = [];

    /// <summary>Marks this installation's lines in the server's log.</summary>
    public string rndHash = "";

    public PlayerData() { }

    public PlayerData(LanguageManager.Language language, string rndHash)
    {
        this.language = language;
        this.rndHash = rndHash;
    }
}
