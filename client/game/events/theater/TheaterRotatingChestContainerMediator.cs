using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Shows the chests on offer. When the player opens a chest, all chests spin like the reels of a slot machine.</summary>
public sealed class TheaterRotatingChestContainerMediator : TheaterChestContainerMediator<RotatingEventChestView>
{
    [Callable]
    public void Unlock() => SetLocked(false);

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var view in EventChestViews)
        {
            view.ChestRotated += ShowAnother;
            view.ChestRotationFinished += Settle;
        }
    }

    protected override void OnSkipAnimation()
    {
        EventChestViews.ForEach(Settle);
        Unlock();
    }

    private void ShowAnother(RotatingEventChestView view)
    {
        ChestConfig[] others = [.. EventChests.Where(chest => chest.Id != view.ChestConfig?.Id)];
        if (Stage.Get<RandomSource>().Pick(others) is not { } chest)
            return;
        view.SetupChest(chest);
        view.SetupChestImage(GetChestImage(chest));
    }

    // The player can't click the chests until the whole animation has ended.
    private void Settle(RotatingEventChestView view)
    {
        UpdateViews();
        SetLocked(true);
    }
}
