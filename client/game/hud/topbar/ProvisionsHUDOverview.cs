/*
 * Displays the amount and icon of the provision now selected for the HUD. The selection is not
 * stored here but asked from the provisions provider each time. A start or a new selection redraws
 * without animation, whereas a changed amount or cap goes through OnChanged and is animated.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows how much is left of one provision. The player selects the provision.</summary>
public sealed class ProvisionsHUDOverview : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly AnimatedNumber amountText = null!;
    [Wired] private readonly Image selectedIcon = null!;

    private IProvisionResourcesDataProvider provisions = null!;
    private IResourceModelDataProvider resources = null!;
    private IResourceSpriteResolver sprites = null!;
    private FontColors colors = null!;

    /// <summary>
    /// Needs the providers and colours from Initialize, so injection has to come first.
    /// </summary>
    protected override void OnStart() => Redraw(animate: false);

    [Inject]
    private void Initialize(
        IProvisionResourcesDataProvider provisions,
        IResourceModelDataProvider resources,
        IResourceSpriteResolver sprites,
        ISettings settings,
        HUDProvisionResourceSelectedSignal selected,
        ResourcesUpdateSignal updated,
        ResourcesUpdateCapSignal capsUpdated)
    {
        this.provisions = provisions;
        this.resources = resources;
        this.sprites = sprites;
        colors = settings.GetFontColors()!;
        // A new selection replaces the number directly, since counting from one provision's amount
        // to another's would suggest a gain or loss.
        Subscribe(selected, () => Redraw(animate: false));
        Subscribe(updated, OnChanged);
        Subscribe(capsUpdated, OnChanged);
    }

    private void OnChanged(List<ResourceType> changed)
    {
        // Redraws only if the selected provision is among the changed resources. With nothing
        // selected, the pattern fails and the update is dropped.
        if (provisions.GetSelectedHUDResource() is { } type && changed.Contains(type))
            Redraw(animate: true);
    }

    private void Redraw(bool animate)
    {
        // Without a selection, the number and icon stay as they were; they are not cleared.
        if (provisions.GetSelectedHUDResource() is not { } type)
            return;
        amountText.ShowBalance(resources.GetResourceByType(type), animate, colors);
        selectedIcon.Sprite = sprites.GetSpriteForResource(type);
    }
}
