using System.Collections.Immutable;

namespace Quenmara;

// Elements, start screen, combat, items, gems and minions.
public sealed partial class LanguageManager
{
    /// <summary>By Element.ElementType, nominative.</summary>
    public ImmutableArray<string> elementName = [];
    /// <summary>By Element.ElementType, genitive.</summary>
    public ImmutableArray<string> elementNameGen = [];
    /// <summary>By Element.ElementType, accusative.</summary>
    public ImmutableArray<string> elementNameAcc = [];

    // The three lists above, each name in the colour of its element.
    public ImmutableArray<string> singularElementNameWithColor = [];
    public ImmutableArray<string> singularElementNameGenWithColor = [];
    public ImmutableArray<string> singularElementNameAccWithColor = [];

    /// <summary>0 attack, 1 armor, accusative: what a trait raises or lowers.</summary>
    public ImmutableArray<string> traitStatNames = [];
    /// <summary>0 attack, 1 armor, genitive: what a trait takes a share of.</summary>
    public ImmutableArray<string> traitStatNamesGen = [];
    /// <summary>0 attack, 1 armor, plural: what a trait lowers for all opponents.</summary>
    public ImmutableArray<string> traitStatNamesPlu = [];

    public string acceptPolicy = "";
    /// <summary>"..." follows.</summary>
    public string loading = "";
    /// <summary>A space and the version follow.</summary>
    public string version = "";
    public string policyTitle = "";
    public string disclaimer = "";
    /// <summary>The four consent toggles in order; the last one is optional.</summary>
    public ImmutableArray<string> approvals = [];
    public string splashScreenLanguageTitle = "";
    public string playerKeyLost = "";
    public string createPlayerError = "";
    public string createPlayerInvalidName = "";

    /// <summary>Shown while the team isn't full.</summary>
    public string combatLoadingFullTeamError = "";
    public string combatLoadingPrepareToCast = "";
    /// <summary>Shown when the opponent's level is above the hero's.</summary>
    public string combatLoadingLowLevelTip = "";
    /// <summary>A space and one of the tips follow.</summary>
    public string combatLoadingTipPrefix = "";
    public ImmutableArray<string> combatLoadingTips = [];
    public string combatLoadingEditMinions = "";
    public string combatLoadingEditTeamDescription = "";
    public string round = "";
    /// <summary>By the grade of a drawn symbol, 0 the weakest; automatic spells show the last.</summary>
    public ImmutableArray<string> symbolEvaluation = [];
    /// <summary>In place of a grade when a symbol scores nothing.</summary>
    public string symbolTimesUp = "";
    /// <summary>{0}: points.</summary>
    public string symbolPoints = "";
    public string fullPower = "";
    /// <summary>0 defeat, 1 victory.</summary>
    public ImmutableArray<string> combatResult = [];
    public string winsChest = "";
    public string playedChest = "";
    public string levelUpChest = "";
    public string tapToContinue = "";
    public string exitCombat = "";
    public string skipRiftButton = "";
    public string pickMinion = "";
    public string combatUltimates = "";
    public string spawnProgress = "";
    public string combatNoUltimatesTitle = "";
    /// <summary>{0}: the hero level that unlocks ultimates.</summary>
    public string combatBlockedUltimatesDescription = "";
    public string combatMissingUltimatesDescription = "";
    /// <summary>0 choose a minion, 1 or also an ultimate, 2 a minion is chosen, 3 an ultimate is chosen, 4 it needs a target.</summary>
    public ImmutableArray<string> minionSelectionTips = [];
    /// <summary>By CombatField.Type; 0 and 4 have no name.</summary>
    public ImmutableArray<string> combatFieldNames = [];
    /// <summary>By CombatField.Type; {0}: boost in percent.</summary>
    public ImmutableArray<string> combatFieldDescriptions = [];
    public string opponentName = "";
    /// <summary>After the first of two presses that leave a combat.</summary>
    public string combatGiveUp = "";
    /// <summary>By OpponentMinionTrait.Type; {0}: stat from traitStatNames, coloured element in the genitive, or a value; {1}, {2}: values.</summary>
    public ImmutableArray<ImmutableArray<string>> opponentTraits = [];

    /// <summary>By Item.Slot.</summary>
    public ImmutableArray<string> itemSlots = [];
    public string emptyInventoryItemCompare = "";
    public string emptyEquipmentItemCompare = "";
    public string sellItemTitle = "";
    public string sellAllTitle = "";
    /// <summary>By Item.Slot; the last one asks for all items.</summary>
    public ImmutableArray<string> sellAllConfirmation = [];
    public string sellItemButtonText = "";
    public string sellItemValue = "";
    public string setBonusesTooltipTitle = "";
    /// <summary>0 for up to four items, 1 for more; {0}: their count.</summary>
    public ImmutableArray<string> setBonusesTooltipRequirements = [];
    /// <summary>By ItemManager.SetBonusType; {0}: bonus in percent.</summary>
    public ImmutableArray<string> setBonusesTooltipBonusText = [];
    public string sellButtonText = "";
    public string sellAllButtonText = "";
    public string equipButtonText = "";
    public string unequipButtonText = "";
    /// <summary>By Element.ElementType, then health points, critical chance and critical damage.</summary>
    public ImmutableArray<string> heroProfileInventoryTooltipTitles = [];
    /// <summary>By Element.ElementType.</summary>
    public ImmutableArray<string> heroProfileInventoryTooltipDescriptions = [];
    public string heroProfileLevelRequirement = "";
    /// <summary>By Item.Ultimate; 0 is none.</summary>
    public ImmutableArray<string> ultimateNames = [];
    /// <summary>By Item.Ultimate; 0 is none.</summary>
    public ImmutableArray<string> ultimateDescriptions = [];
    /// <summary>By Item.RewardBonusType; 0 is none.</summary>
    public ImmutableArray<string> itemBonusNames = [];
    /// <summary>By Item.RewardBonusType; 0 is none.</summary>
    public ImmutableArray<string> itemBonusDescriptions = [];

    public string heroProfileGemsCost = "";
    public string heroProfileGemsConfirmationInsertGemTitle = "";
    public string heroProfileGemsConfirmationRemoveGemTitle = "";
    public string heroProfileGemsConfirmationUpgradeGemTitle = "";
    public string heroProfileGemsConfirmationInsertGemDescription = "";
    public string heroProfileGemsConfirmationRemoveGemDescription = "";
    public string heroProfileGemsConfirmationUpgradeGemDescription = "";
    /// <summary>{0}: boost in percent.</summary>
    public string heroProfileGemsLevelDescription = "";
    public string heroProfileGemsUpgradeButton = "";
    /// <summary>{0}: the City Hall level that allows the Gem Mine.</summary>
    public string gemsPanelBlocked = "";
    public string heroProfileGemsUpgradeButtonText = "";
    public string heroProfileGemsRemoveButtonText = "";
    public string heroProfileGemsInsertButtonText = "";
    public string heroProfileGemsCancelButtonText = "";
    public string heroProfileGemsPickAGem = "";
    public string heroProfileGemsPickAnItem = "";

    /// <summary>0 while browsing, 1 while editing the team.</summary>
    public ImmutableArray<string> heroProfileMinionsDescription = [];
    public string heroProfileMinionsEditTeamButtonText = "";
    public string heroProfileMinionsApplyTeamButtonText = "";
    public string heroProfileMinionsDiscardTeamButtonText = "";
    public string heroProfileMinionsTeamMember = "";
    public string heroProfileMinionsExhausted = "";
    public string heroProfileMinionsPower = "";
    public string heroProfileMinionsRequiredResources = "";
    public string heroProfileMinionsLevelUp = "";
    public string heroProfileMinionsAscend = "";
    /// <summary>The number follows directly.</summary>
    public string heroProfileMinionsMaxPrefix = "";
    public string heroProfileMinionsMaxLevel = "";
    public string heroProfileMinionsLevelUpTitle = "";
    public string heroProfileMinionsChooseMinions = "";
    public string heroProfileMinionsAscendTitle = "";
    public string heroProfileMinionsMaxLevelRequired = "";
    public string heroProfileMinionsConfirmEditTeamTitle = "";
    public string heroProfileMinionsConfirmEditTeamMainText = "";
}
