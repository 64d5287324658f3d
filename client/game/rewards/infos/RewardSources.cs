using Tessary.Client.Game.Army;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>The services that <see cref="BasicRewardInfoFactory"/> and its subclasses need.</summary>
public sealed record RewardSources(
    RewardPictures Pictures, IResourceConfigurationModel ResourceConfigs, IResourceModelDataProvider Resources,
    IArmyModelGetters Army, ITechTreeModelDataProvider TechTree, IRewardSelectionKitDataProvider Kits,
    IRewardTooltipConfigFactory Tooltips);
