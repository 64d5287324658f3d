/*
 * Creates an icon button for each provision type that the provider lists for the HUD, and a click
 * runs the select command with that type. Init only adds buttons and does not empty the container
 * first.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Lets the player pick the provision that the top bar shows.</summary>
public sealed class ProvisionHUDPickerTooltipMediator : TooltipContentMediator
{
    [Wired] private readonly Template buttonTemplate = null!;
    [Wired] private readonly Node buttonContainer = null!;

    [Inject] private readonly IProvisionResourcesDataProvider provisions = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly SelectHUDProvisionResourceCommand select = null!;

    public override void Init()
    {
        foreach (var type in provisions.GetHUDRelevantResources())
        {
            var button = Container.Instantiate<ButtonComponent>(buttonTemplate, buttonContainer);
            button.SetTextActive(false);
            button.SetIcon(sprites.GetSpriteForResource(type));
            // Each pass of the loop has its own type variable, so the listener keeps the type that
            // belongs to its button.
            button.AddOnClickListener(() => select.Execute(type));
        }
    }
}
