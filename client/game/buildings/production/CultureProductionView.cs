/*
 * Fills and shows the mana info when its owner calls ShowManaInfo, and connects the help button
 * once at the start. The text is built anew each time the info is shown, from the current name and
 * decay rate of mana.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Help;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows what share of the mana decays every night. A button opens a help screen about mana.</summary>
public sealed class CultureProductionView : Component
{
    [Wired] private readonly Button infoButton = null!;
    [Wired] private readonly Text decayText = null!;
    [Wired] private readonly Node manaInfo = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceDecayDataProvider decay = null!;

    public void ShowManaInfo(bool show)
    {
        manaInfo.SetActive(show);
        // The invariant culture keeps a dot as decimal separator whatever the device language, so
        // a rate of 2.5 reads "2.5%".
        if (show)
            decayText.Text = this._(
                "%s decays every night by %s%", resources.GetResourceNameForResourceType(ResourceType.MANA),
                decay.GetDecayRate(ResourceType.MANA).ToString(CultureInfo.InvariantCulture));
    }

    protected override void OnStart() =>
        infoButton.Clicked += () => openDialog.Execute(DialogConstants.HelpGeneric, HelpScreenDataType.MANA);
}
