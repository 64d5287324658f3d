namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Marks windows that <see cref="CloseDialogGroupCommand"/> closes together.</summary>
public enum DialogCloseGroup
{
    SPIRE_DIPLOMACY,
    SPIRE_ENCOUNTER,
    BUILDING_UPGRADE,
    CAULDRON_TROPHY_GOBLET,
}
