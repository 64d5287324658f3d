namespace Tessary.Client.Game.Army.Battles;

/// <summary>A button on a squad, which hands over what it was given.</summary>
public abstract class AbstractArmySlotReviveButton<T> : Component
{
    [Wired] private readonly Button buyButton = null!;
    [Wired] private readonly Node buyButtonPanel = null!;

    private T data = default!;
    private Action<T>? callback;

    public void SetUnitType(T newData, Action<T>? newCallback) => (data, callback) = (newData, newCallback);

    public void SetShown(bool isShown) => buyButtonPanel.SetActive(isShown);

    protected override void OnStart() => buyButton.Clicked += () => callback?.Invoke(data);
}
