namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>The link between two bonuses of a set.</summary>
public sealed class SetBonusDivider : Component
{
    [Wired] private readonly Node dividerConnectedImage = null!, dividerDisconnectedImage = null!;

    public void Setup(bool isConnected)
    {
        dividerConnectedImage.SetActive(isConnected);
        dividerDisconnectedImage.SetActive(!isConnected);
    }
}
