using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Says that there is not enough memory to show the city. The button returns to the previous screen.</summary>
public sealed class VisitingNotPossibleErrorPopupParam(ReturnToPreviousGameStateCommand goBack) : ErrorPopupConfiguration
{
    public override string Content =>
        this._(
            "MOBILE_168|Unfortunately, this city cannot currently be visited. Your device does not have enough free memory to display your neighbor's city.");

    public override void ButtonOnClick()
    {
        base.ButtonOnClick();
        goBack.Execute();
    }
}
