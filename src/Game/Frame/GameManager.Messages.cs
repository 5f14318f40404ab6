/*
 * Holds the format strings that callers hand to GameManager.LogMessage together with their values.
 * With values, the text goes through string.Format; without any, it is sent as it stands. A
 * placeholder with no matching value makes string.Format throw, and LogMessage catches that and
 * writes a plain line to the local log, so the server never gets the message. Change a placeholder
 * only together with its callers.
 */
namespace Quenmara;

/// <summary>The lines of the server's log; their places take the values in the order in which they are given.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// ExceptionManager fills this with the log text and the stack trace. Braces inside those
    /// values do no harm, because string.Format doesn't parse what it inserts.
    /// </summary>
    public const string ExceptionMessage = "Exception: {0}, stack: {1}";
    public const string SaveBestEffortOmittedMessage = "Save best effort omitted: {0} - {1} - {2} - {3}";
    public const string ApplicationPause = "Application pause: {0}";
    public const string ApplicationFocus = "Application focus: {0}";
    public const string ApplicationQuit = "Application quit";
    public const string InitGameMessage = "Init game: {0}";
    public const string CreatePlayerResponseMessage = "Player created with status: {0}";
    /// <summary>
    /// Takes fourteen values, {0} to {13}; with thirteen the whole line would be lost. The angle
    /// brackets are plain text.
    /// </summary>
    public const string LoadPlayerResponseMessage = "Player loaded with status: {0} <{1}> <{2}> <{3}> <{4}> {5}MB {6}MB D{7} {8}x{9} Q{10} {11}x{12} MSAAx{13}";
    public const string InitAdMobMessage = "Init Ad Mob";
    public const string InitFacebookMessage = "Init Facebook";
    public const string InitFirebaseMessage = "Init Firebase";
    public const string InitAppsFlyerMessage = "Init Apps Flyer";
    public const string InitCompletedMessage = "Init completed";
    public const string AfterInitCompletedMessage = "After init completed";
    public const string StartAdvisorMessage = "Start advisor: {0} {1} {2}";
    public const string LoadAdvisorSceneMessage = "Load advisor scene: {0}";
    public const string AdvisorTutorialIntroMessage = "Advisor tutorial intro: step {0}";
    public const string AdvisorTutorialIntroCompletedMessage = "Advisor tutorial intro completed";
    public const string LoadMainSceneMessage = "Load main scene";
    public const string LoadStorySceneMessage = "Load story scene";
    /// <summary>
    /// An alias, so the wording is changed in AdvisorManager and both names stay equal.
    /// </summary>
    public const string LoadAdvisorSceneForCreateHeroMessage = AdvisorManager.LoadAdvisorSceneForCreateHeroMessage;
    public const string AdvisorCreateHeroMessage = "Advisor create hero: step {0}";
    public const string HeroCreationLoadMessage = "Hero creation load: {0}";
    public const string HeroCreationInitialValuesMessage = "Hero creation initial: {0} {1} {2} {3} {4} {5}";
    public const string HeroCreationSetRaceMessage = "Hero creation set race: {0}";
    public const string HeroCreationSetHeadMessage = "Hero creation set head: {0} > {1}";
    public const string HeroCreationSetSexMessage = "Hero creation set sex: {0}";
    public const string HeroCreationSetPetMessage = "Hero creation set pet: {0}";
    public const string HeroCreationCreateButtonMessage = "Hero creation create button: {0}";
    public const string HeroCreationSelectTextMessage = "Hero creation select text";
    public const string HeroCreationValidateInputMessage = "Hero creation validate input: {0}";
    public const string LevelUpMessage = Player.LevelUpMessage;
    public const string TutorialProgressMessage = AdvisorManager.TutorialProgressMessage;
    public const string AdFailedToLoadMessage = "Ad failed to load: {0}";
    /// <summary>
    /// LowMemory queues this line instead of sending it, and it leaves at the end of a main loop;
    /// while active is false, it stays in the queue.
    /// </summary>
    public const string LowMemoryMessage = "Low memory reported";
}
