/*
 * Remembers which event chest is being opened, with one interface for reading the id and another
 * for changing it. Invalidate resets it just as ClearChestId does.
 */
namespace Tessary.Client.Game.Events;

public interface ICurrencyEventChestModelGetter
{
    /// <summary>The event chest that is being opened; empty if none is.</summary>
    string ChestIdToWaitFor { get; }
}

public interface ICurrencyEventChestModelDataManipulator
{
    void SetChestId(string chestId);

    void ClearChestId();
}

public sealed class CurrencyEventChestModel
    : InvalidatableModel, ICurrencyEventChestModelGetter, ICurrencyEventChestModelDataManipulator
{
    public string ChestIdToWaitFor { get; private set; } = "";

    /// <summary>
    /// Only one id is kept, so a second call replaces the first.
    /// </summary>
    public void SetChestId(string chestId) => ChestIdToWaitFor = chestId;

    public void ClearChestId() => ChestIdToWaitFor = "";

    public override void Invalidate() => ClearChestId();
}
