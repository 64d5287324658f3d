using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>The services that provide pictures for all kinds of rewards.</summary>
public sealed record RewardPictures(
    IResourceSpriteResolver Resources, IBaseSpriteResolver Base, ISpellSpriteResolver Spells, IItemSpriteResolver Items,
    IUnitSpriteResolver Units, IShuffleEventSpriteResolver ShuffleEvent, ICauldronSpriteResolver Cauldron,
    IVideoAdSpriteResolver VideoAds, IRewardSelectionKitSpriteResolver Kits, IFeatureTokenSpriteResolver FeatureTokens,
    ITechTreeSpriteResolver TechTree, ICityEntityTemplateResolver Buildings, IPortraitAssetProvider Portraits,
    IAllAssetsProvider Assets);
