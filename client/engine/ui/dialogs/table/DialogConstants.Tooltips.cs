/*
 * Fills the dialog table with tooltip entries. Each field creates a dialog under a registered
 * name, and the dialog adds itself to the registry that GetDialogByName and GetDialog read.
 * GetDialogByReflection finds an entry by its field name instead, so both strings act as keys, and
 * renaming either can break a lookup without a compile error. The entries stand in order of
 * registered name, ignoring case, so some seem out of place by field name. The fields are
 * initialised from top to bottom, which decides the outcome where two entries share a name.
 */
using Tessary.Client.Engine.Ui.Tooltips.Buildings;
using Tessary.Client.Engine.Ui.Tooltips.Items;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Model.Provisions;
using Tessary.Client.Game.Model.Resources.Infos;
using Tessary.Client.Game.Model.Spells;

namespace Tessary.Client.Engine.Ui.Dialogs;

// Tooltips.
public static partial class DialogConstants
{
    /// <summary>
    /// Registered without the FellowshipAdventure prefix, so a lookup by name needs
    /// "AllContributorsContributedTooltip", while GetDialogByReflection needs the full field name.
    /// </summary>
    public static readonly Dialog FellowshipAdventureAllContributorsContributedTooltip =
        Dialog.CreateNonModal("AllContributorsContributedTooltip");
    public static readonly Dialog AncientWonderInfoTooltip = Dialog.CreateNonModal("AncientWonderInfoTooltip");
    public static readonly Dialog BattleDifficultyTooltip = Dialog.CreateNonModal("BattleDifficultyTooltip");
    /// <summary>
    /// The registered name has a Battle prefix that the field lacks, which is why the entry stands
    /// among the B names.
    /// </summary>
    public static readonly Dialog UnitInfoTooltip = Dialog.CreateNonModal("BattleUnitInfoTooltip");
    public static readonly Dialog CauldronActiveEffectTooltip = Dialog.CreateNonModal("CauldronActiveEffectTooltip");
    public static readonly Dialog CauldronIngredientTooltip = Dialog.CreateNonModal("CauldronIngredientTooltip");
    public static readonly Dialog ChallengeEventMilestoneBuildingTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestoneBuildingTooltip");
    public static readonly Dialog ChallengeEventMilestoneItemTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestoneItemTooltip");
    public static readonly Dialog ChallengeEventMilestonePortraitTooltip =
        Dialog.CreateNonModal("ChallengeEventMilestonePortraitTooltip");
    public static readonly Dialog ChallengeEventSlotTooltip = Dialog.CreateNonModal("ChallengeEventSlotTooltip");
    public static readonly Dialog CityEntityItemTooltip = Dialog.CreateNonModal("CityEntityItemTooltip");
    public static readonly Dialog CoinStorageTooltip = Dialog.CreateNonModal("CoinStorageTooltip");
    /// <summary>
    /// The registered name ends in Info, without Tooltip. GetDialogByName compares whole strings,
    /// so "CombinedCultureBonusInfoTooltip" does not match this entry.
    /// </summary>
    public static readonly Dialog CombinedCultureBonusInfoTooltip = Dialog.CreateNonModal("CombinedCultureBonusInfo");
    public static readonly Dialog FellowshipAdventureContributorsTooltip = Dialog.CreateNonModal("ContributorsTooltip");
    public static readonly Dialog CrystalRewardTooltip = Dialog.CreateNonModal("CrystalRewardTooltip");
    /// <summary>
    /// Registered as "CultureBonusInfo", which is easy to confuse with the combined variant above.
    /// Both are valid keys, so a mix-up gives the wrong entry instead of an error about an unknown
    /// name.
    /// </summary>
    public static readonly Dialog CultureBonusInfoTooltip = Dialog.CreateNonModal("CultureBonusInfo");
    public static readonly Dialog CultureInfoTooltip = Dialog.CreateNonModal("CultureInfo");
    /// <summary>
    /// GetDialog returns this entry when asked for a Dialog&lt;string&gt;. Asking for another type
    /// argument, such as Dialog&lt;object&gt;, throws InvalidCastException, since generic classes
    /// are invariant.
    /// </summary>
    public static readonly Dialog<string> DailyExclusiveRerollTooltip =
        Dialog<string>.CreateNonModal("DailyExclusiveRerollTooltip");
    public static readonly Dialog<string> DailyRewardTextTooltip = Dialog<string>.CreateNonModal("DailyRewardTextTooltip");
    public static readonly Dialog DescriptionImageTooltip = Dialog.CreateNonModal("DescriptionImageTooltip");
    public static readonly Dialog DescriptionTooltip = Dialog.CreateNonModal("DescriptionTooltip");
    /// <summary>
    /// Here the field lacks the Tooltip suffix and the registered name has it, the reverse of
    /// CultureInfoTooltip.
    /// </summary>
    public static readonly Dialog DiplomacyOptions = Dialog.CreateNonModal("DiplomacyOptionsTooltip");
    public static readonly Dialog DisenchantmentBonusTooltip = Dialog.CreateNonModal("DisenchantmentBonusTooltip");
    /// <summary>
    /// The two keys have nothing in common: GetDialogByName needs "EarlyCollect" and
    /// GetDialogByReflection needs "ManaTooltip".
    /// </summary>
    public static readonly Dialog ManaTooltip = Dialog.CreateNonModal("EarlyCollect");
    /// <summary>
    /// Shares its registered name with the next entry, which replaces it in the registry. This one
    /// is still reached through the field itself or through GetDialogByReflection.
    /// </summary>
    public static readonly Dialog EffectConfigTooltip = Dialog.CreateNonModal("EffectConfigTooltip");
    /// <summary>
    /// The registry stores by index assignment, so once both lines have run, "EffectConfigTooltip"
    /// leads to this typed entry, and GetAllDialogs lists this one of the two. Moving it above
    /// EffectConfigTooltip would reverse that.
    /// </summary>
    public static readonly Dialog<BuildingBonusRowTooltipParam> BuildingBonusRowTooltip =
        Dialog<BuildingBonusRowTooltipParam>.CreateNonModal("EffectConfigTooltip");
    public static readonly Dialog EventChestTooltip = Dialog.CreateNonModal("EventChestTooltip");
    public static readonly Dialog EventChestTooltipWithoutPayback = Dialog.CreateNonModal("EventChestTooltipWithoutPayback");
    public static readonly Dialog EventDailyPriceBuildingTooltip = Dialog.CreateNonModal("EventDailyPriceBuildingTooltip");
    public static readonly Dialog EventDailyPriceInstantsTooltip = Dialog.CreateNonModal("EventDailyPriceInstantsTooltip");
    public static readonly Dialog EventDailyPriceSetTooltip = Dialog.CreateNonModal("EventDailyPriceSetTooltip");
    public static readonly Dialog FellowshipAdventureItemTooltip = Dialog.CreateNonModal("FellowshipAdventureItemTooltip");
    public static readonly Dialog FellowshipContextTooltip = Dialog.CreateNonModal("FellowshipContextTooltip");
    public static readonly Dialog FellowshipExperienceTooltip = Dialog.CreateNonModal("FellowshipExperienceTooltip");
    /// <summary>
    /// With object as type argument, the compiler cannot hold callers to the interface named at the
    /// end of the line; they have to keep to it themselves. The registered name also contains
    /// Component, unlike the field.
    /// </summary>
    public static readonly Dialog<object> FocusMarkerTooltip =
        Dialog<object>.CreateNonModal("FocusMarkerComponentTooltip"); // IFocusMarkerTooltip
    public static readonly Dialog GoodsOverviewTooltip = Dialog.CreateNonModal("GoodsOverviewTooltip");
    public static readonly Dialog GuildMemberContextTooltip = Dialog.CreateNonModal("GuildMemberContextTooltip");
    public static readonly Dialog KnowledgePointInfoTooltip = Dialog.CreateNonModal("KnowledgePointInfoTooltip");
    public static readonly Dialog<string> LowPaddingTextTooltipBottom =
        Dialog<string>.CreateNonModal("LowPaddingTextTooltipBottom");
    public static readonly Dialog<string> LowPaddingTextTooltipTop = Dialog<string>.CreateNonModal("LowPaddingTextTooltipTop");
    public static readonly Dialog MagicAcademyQueueProductionSlotTooltip =
        Dialog.CreateNonModal("MagicAcademyQueueProductionSlotTooltip");
    public static readonly Dialog<string> MergeChainTooltip = Dialog<string>.CreateNonModal("MergeChainTooltip");
    public static readonly Dialog MessagesConversationCopyTooltip = Dialog.CreateNonModal("MessagesConversationCopyTooltip");
    public static readonly Dialog MessagesConversationPlayerContextTooltip =
        Dialog.CreateNonModal("MessagesConversationPlayerContextTooltip");
    public static readonly Dialog MessagesConversationRecipientInfoTooltip =
        Dialog.CreateNonModal("MessagesConversationRecipientInfoTooltip");
    /// <summary>
    /// Uses CreateModal, as RewardSelectionKitTooltip does, whereas the other tooltips here use
    /// CreateNonModal. Mind the difference when copying a neighbouring line.
    /// </summary>
    public static readonly Dialog<MultipleProductionSetBonusTooltipParam> MultipleProductionSetBonusTooltip =
        Dialog<MultipleProductionSetBonusTooltipParam>.CreateModal("MultipleProductionSetBonusTooltip");
    public static readonly Dialog MysticalObjectTooltip = Dialog.CreateNonModal("MysticalObjectTooltip");
    public static readonly Dialog NHCooldownInfoTooltip = Dialog.CreateNonModal("NHCooldownInfoTooltip");
    /// <summary>
    /// The type argument is object, so passing something other than TextWithIconTooltipParams is
    /// not caught at compile time.
    /// </summary>
    public static readonly Dialog<object> PerkNextLevelTooltip =
        Dialog<object>.CreateNonModal("PerkNextLevelTooltip"); // TextWithIconTooltipParams
    public static readonly Dialog PetBuildingTooltip = Dialog.CreateNonModal("PetBuildingTooltip");
    public static readonly Dialog<object> PetEffectTooltip =
        Dialog<object>.CreateNonModal("PetEffectTooltip"); // PetEffectTooltipParam
    public static readonly Dialog PlayerContextTooltip = Dialog.CreateNonModal("PlayerContextTooltip");
    /// <summary>
    /// Looked up by name as "PopulationInfoTooltip"; the field name leaves out Info.
    /// </summary>
    public static readonly Dialog PopulationTooltip = Dialog.CreateNonModal("PopulationInfoTooltip");
    public static readonly Dialog PortraitTooltip = Dialog.CreateNonModal("PortraitTooltip");
    public static readonly Dialog<ProductionTooltipParam> ProductionTooltip =
        Dialog<ProductionTooltipParam>.CreateNonModal("ProductionTooltip");
    public static readonly Dialog<ProsperityRequirementFactorTooltipParam> ProsperityRequirementFactorTooltip =
        Dialog<ProsperityRequirementFactorTooltipParam>.CreateNonModal("ProsperityRequirementFactorTooltip");
    public static readonly Dialog ProvisionHUDPickerTooltip = Dialog.CreateNonModal("ProvisionHUDPickerTooltip");
    public static readonly Dialog QuestRewardBonusResourceTooltip = Dialog.CreateNonModal("QuestRewardBonusResourceTooltip");
    public static readonly Dialog QuestTooltip = Dialog.CreateNonModal("QuestTooltip");
    public static readonly Dialog QueueProductionSlotTooltip = Dialog.CreateNonModal("QueueProductionSlotTooltip");
    public static readonly Dialog RankingOverviewTooltip = Dialog.CreateNonModal("RankingOverviewTooltip");
    public static readonly Dialog RelicBoostTooltip = Dialog.CreateNonModal("RelicBoostTooltip");
    /// <summary>
    /// Differs by one letter from RelicsOverviewTooltip on the next line. Both have the type
    /// Dialog, so a slip between them compiles.
    /// </summary>
    public static readonly Dialog RelicOverviewTooltip = Dialog.CreateNonModal("RelicOverviewTooltip");
    public static readonly Dialog RelicsOverviewTooltip = Dialog.CreateNonModal("RelicsOverviewTooltip");
    public static readonly Dialog RelicTooltip = Dialog.CreateNonModal("RelicTooltip");
    public static readonly Dialog<RequirementContextTooltipParam> RequirementContextTooltip =
        Dialog<RequirementContextTooltipParam>.CreateNonModal("RequirementContextTooltip");
    public static readonly Dialog RequirementsInfoTooltip = Dialog.CreateNonModal("RequirementsInfoTooltip");
    public static readonly Dialog ResearchDiplomasTooltip = Dialog.CreateNonModal("ResearchDiplomasTooltip");
    public static readonly Dialog ResourceCollectionTooltip = Dialog.CreateNonModal("ResourceCollectionTooltip");
    /// <summary>
    /// An array is expected, but the type argument is object, so a single IResourceInfo would
    /// compile too. ResourceInfoTooltip below states its array type instead.
    /// </summary>
    public static readonly Dialog<object> ResourceInfoListTooltip =
        Dialog<object>.CreateNonModal("ResourceInfoListTooltip"); // IResourceInfo[]
    /// <summary>
    /// The elements may be null, so code that reads the array has to handle gaps. The array itself
    /// is not marked as nullable.
    /// </summary>
    public static readonly Dialog<IResourceInfo?[]> ResourceInfoTooltip =
        Dialog<IResourceInfo?[]>.CreateNonModal("ResourceInfoTooltip");
    public static readonly Dialog ResourceTooltip = Dialog.CreateNonModal("ResourceTooltip");
    public static readonly Dialog ResourceTooltipWithExtraDescription =
        Dialog.CreateNonModal("ResourceTooltipWithExtraDescription");
    public static readonly Dialog RewardCollectionTooltip = Dialog.CreateNonModal("RewardCollectionTooltip");
    /// <summary>
    /// Modal, unlike RewardCollectionTooltip above. GetDialogByReflection gives null, without an
    /// exception, if this field is requested as an unrelated type such as Dialog&lt;string&gt;.
    /// </summary>
    public static readonly Dialog<RewardSelectionKitParam> RewardSelectionKitTooltip =
        Dialog<RewardSelectionKitParam>.CreateModal("RewardSelectionKitTooltip");
    public static readonly Dialog SeasonPassLockedChestTooltip = Dialog.CreateNonModal("SeasonPassLockedChestTooltip");
    public static readonly Dialog ShuffleEventSpecialPackageTooltip = Dialog.CreateNonModal("ShuffleEventSpecialPackageTooltip");
    public static readonly Dialog SpellFragmentBonusTooltip = Dialog.CreateNonModal("SpellFragmentBonusTooltip");
    public static readonly Dialog SpellFragmentRefundTooltip = Dialog.CreateNonModal("SpellFragmentRefundTooltip");
    public static readonly Dialog<ISpell> SpellTooltip = Dialog<ISpell>.CreateNonModal("SpellTooltip");
    public static readonly Dialog SupplyStorageTooltip = Dialog.CreateNonModal("SupplyStorageTooltip");
    /// <summary>
    /// The registered name has a small t in "Techtree". The registry's dictionary uses the default
    /// comparer, which is case-sensitive, so "TechTreeGateTooltip" does not match this entry.
    /// </summary>
    public static readonly Dialog TechTreeGateTooltip = Dialog.CreateNonModal("TechtreeGateTooltip");
    public static readonly Dialog<string> TextTooltip = Dialog<string>.CreateNonModal("TextTooltip");
    /// <summary>
    /// Not typed as strictly as TextWithTitleTooltip below: a TextWithTitleTooltipParams passed
    /// here by mistake would compile.
    /// </summary>
    public static readonly Dialog<object> TextWithTitleAndResourceTooltip =
        Dialog<object>.CreateNonModal("TextWithTitleAndResourceTooltip"); // TextWithTitleAndResourceTooltipParams
    public static readonly Dialog<TextWithTitleTooltipParams> TextWithTitleTooltip =
        Dialog<TextWithTitleTooltipParams>.CreateNonModal("TextWithTitleTooltip");
    public static readonly Dialog TheaterIntermediateRewardTooltip = Dialog.CreateNonModal("TheaterIntermediateRewardTooltip");
    public static readonly Dialog TileEventRewardTooltip = Dialog.CreateNonModal("TileEventRewardTooltip");
    public static readonly Dialog TournamentPointsTooltip = Dialog.CreateNonModal("TournamentPointsTooltip");
    public static readonly Dialog TournamentRankingPointsTooltip = Dialog.CreateNonModal("TournamentRankingPointsTooltip");
    /// <summary>
    /// Registered with an s after Tournament, which the field lacks and which places it after
    /// "TournamentRankingPointsTooltip".
    /// </summary>
    public static readonly Dialog TournamentChestTooltip = Dialog.CreateNonModal("TournamentsChestTooltip");
    public static readonly Dialog TrophyTooltip = Dialog.CreateNonModal("TrophyTooltip");
    /// <summary>
    /// Loses its place in the registry to the entry below, which has the same registered name, but
    /// stays usable through this field.
    /// </summary>
    public static readonly Dialog WeightedRewardTooltip = Dialog.CreateNonModal("WeightedRewardTooltip");
    /// <summary>
    /// Takes over the name "WeightedRewardTooltip" because it is initialised later, so
    /// GetDialogByName returns this entry with its parameter type. Swapping the two declarations
    /// would change which one is returned.
    /// </summary>
    public static readonly Dialog<SimpleWeightedRewardTooltip.Parameter> WeightedRewardTooltipWithParams =
        Dialog<SimpleWeightedRewardTooltip.Parameter>.CreateNonModal("WeightedRewardTooltip");
    public static readonly Dialog WeightedRewardTooltipWithExtraDescription =
        Dialog.CreateNonModal("WeightedRewardTooltipWithExtraDescription");
    public static readonly Dialog WeightedRewardTooltipWithTitleDescriptionRows =
        Dialog.CreateNonModal("WeightedRewardTooltipWithTitleDescriptionRows");
    public static readonly Dialog WitchPointsCostsTooltip = Dialog.CreateNonModal("WitchPointsCostsTooltip");
}
