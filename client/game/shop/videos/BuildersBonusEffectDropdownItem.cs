/*
 * Shows the builders' bonus options in a dropdown: the view gets the options from the video ad
 * data provider, and each item displays one option's sprite, name and boost.
 */
using Tessary.Client.Engine.Ui.Pickers;

namespace Tessary.Client.Game.Shop.Videos;

public sealed record BuildersBonusEffectDropdownItemParam(string ResourceName, Sprite? ResourceSprite, float Boost);

public sealed class BuildersBonusEffectDropdownItem : DropdownItemView<BuildersBonusEffectDropdownItemParam>
{
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text resourceText = null!, boostText = null!;

    public override void Setup(BuildersBonusEffectDropdownItemParam option)
    {
        resourceImage.Sprite = option.ResourceSprite;
        resourceText.Text = option.ResourceName;
        boostText.Text = option.Boost.AsSignedPercentageAmount();
    }
}

public sealed class BuildersBonusEffectDropdownView : DropdownMediator<BuildersBonusEffectDropdownItemParam>
{
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;

    /// <summary>
    /// The order must match that of the builder configs, because
    /// BuildersBonusEffectDropdownMediator uses one index for both lists.
    /// </summary>
    protected override IReadOnlyList<BuildersBonusEffectDropdownItemParam> GetViewOptions() =>
        videoAds.CreateBuildersBonusDropdownItems();
}
