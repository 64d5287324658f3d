using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>The buttons that accept or cancel what the player is doing on the map.</summary>
public sealed class BottomCenterHUDMediator : Component
{
    [Wired] private readonly Button buttonAccept = null!;

    public event Action? AcceptEvent, CancelEvent;

    public void EnableConfirmButton(bool enable)
    {
        buttonAccept.Interactable = enable;
        buttonAccept.Node.Require<DesaturateShaderGroup>().Desaturate(!enable);
    }

    [Callable]
    private void OnClickAccept() => AcceptEvent?.Invoke();

    [Callable]
    private void OnClickCancel() => CancelEvent?.Invoke();
}
