/*
 * Fills the dropdown with one entry per builder config, preselects the running bonus and locks the
 * choice while there is one. Each selection updates the image, boost and added time, then raises
 * OnSelectedResource.
 */
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// Lets the player choose a resource that the builders help to produce. While they are helping, the choice cannot be changed.
/// </summary>
public sealed class BuildersBonusEffectDropdownMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Dropdown resourceDropdown = null!;
    [Wired] private readonly Image selectedResourceImage = null!;
    [Wired] private readonly Text selectedBoosterText = null!, addedTimeText = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;

    [Inject] private readonly IVideoAdConfigDataProvider configs = null!;
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;

    public event Action<IBuildersBonusConfig>? OnSelectedResource;

    /// <summary>
    /// Gives null if there is no config at the selected index, for example when the list is empty.
    /// </summary>
    public IBuildersBonusConfig? GetSelectedBuildersBonusConfig() =>
        configs.GetBuilderConfigs().ElementAtOrDefault(resourceDropdown.Value);

    public void SetDropDownActive(bool active)
    {
        resourceDropdown.Interactable = active;
        desaturateShaderGroup.Desaturate(!active);
    }

    protected override void OnStart()
    {
        var running = videoAds.GetActiveBuildersBonus();
        resourceDropdown.ValueChanged += OnSelectResource;
        // Only the number of entries matters here, so their texts stay empty;
        // BuildersBonusEffectDropdownItem sets the visible ones.
        resourceDropdown.Options = [.. configs.GetBuilderConfigs().Select(_ => "")];
        // IndexOf gives -1 if no bonus is running, and Math.Max turns that into 0, the first
        // config. As this raises no change event, OnSelectResource is called by hand afterwards to
        // fill the display.
        resourceDropdown.SetWithoutNotify(Math.Max(configs.GetBuilderConfigs().ToList().IndexOf(running!), 0));
        OnSelectResource(resourceDropdown.Value);
        SetDropDownActive(running is null);
    }

    private void OnSelectResource(int index)
    {
        if (configs.GetBuilderConfigs().ElementAtOrDefault(index) is not { } config)
            return;
        selectedResourceImage.Sprite = videoAds.CreateBuildersBonusDropdownItems()[index].ResourceSprite;
        selectedBoosterText.Text = config.Booster.AsSignedPercentageAmount();
        addedTimeText.Text = "+" + TimeFormatting.GetStaticTimeDisplay(config.ExtendTime);
        OnSelectedResource?.Invoke(config);
    }
}
