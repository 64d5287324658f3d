using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>One part of a wonder's card.</summary>
public abstract class AncientWonderCardSubMediator : SceneObjectWithSignalSubscriber
{
    [field: Inject] protected IAncientWondersDataProvider Wonders { get; } = null!;

    [field: Inject] protected ICityEntityConfigsModelDataProvider Configs { get; } = null!;

    protected IPhase? Phase { get; private set; }

    protected ICityEntityConfig Config { get; private set; } = null!;

    /// <summary>Whether <see cref="Setup"/> has been called since the card was last hidden.</summary>
    protected bool IsInitialized { get; private set; }

    protected bool HasWonder => Wonders.HasAncientWonder(Config);

    protected bool IsAtMaximumLevel => Configs.IsMaxLevel(Config);

    protected bool IsInConstruction => Wonders.GetExistingAncientWonder(Config)?.IsInConstructionOrUpgrading() == true;

    public void Setup(IPhase? phase, ICityEntityConfig config)
    {
        Phase = phase;
        Config = config;
        SetupView();
        IsInitialized = true;
    }

    public void Reset() => IsInitialized = false;

    /// <summary>Called when any building except this card's wonder has changed.</summary>
    public virtual void OtherCardUpdates()
    {
    }

    protected abstract void SetupView();
}
