using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Where the pictures of the kinds of rewards come from.</summary>
public sealed record RewardPictures(
    IResourceSpriteResolver Resources, IBaseSpriteResolver Base, ISpellSpriteResolver Spells, IItemSpriteResolver Items,
    IUnitSpriteResolver Units, IShuffleEventSpriteResolver ShuffleEvent, ICauldronSpriteResolver Cauldron,
    IVideoAdSpriteResolver VideoAds, IRewardSelectionKitSpriteResolver Kits, IFeatureTokenSpriteResolver FeatureTokens,
    ITechTreeSpriteResolver TechTree, ICityEntityTemplateResolver Buildings, IPortraitAssetProvider Portraits,
    IAllAssetsProvider Assets);
