namespace Tessary.Client.Game.Army.Battles;

/// <summary>A button on a squad. A click calls the callback with the data that was passed to <see cref="SetUnitType"/>.</summary>
public abstract class AbstractArmySlotReviveButton<T> : Component
{
    [Wired] private readonly Button buyButton = null!;
    [Wired] private readonly Node buyButtonPanel = null!;

    private T data = default!;
    private Action<T>? callback;

    public void SetUnitType(T newData, Action<T>? newCallback)
    {
        data = newData;
        callback = newCallback;
    }

    public void SetShown(bool isShown) => buyButtonPanel.SetActive(isShown);

    protected override void OnStart() => buyButton.Clicked += () => callback?.Invoke(data);
}
