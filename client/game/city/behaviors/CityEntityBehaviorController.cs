using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Runs one entity's behaviours, such as showing a bubble or reacting to a tap.</summary>
public sealed class CityEntityBehaviorController(CityEntityView view, Container container)
{
    private readonly BehaviorCache<IEnterStateBehavior> enterBehaviorCache = new(container);
    private readonly BehaviorCache<ISelectBehavior> selectBehaviorCache = new(container);
    private IBehaviorRuleConfiguration configuration = EmptyBehaviourRuleConfiguration.SINGLE_INSTANCE;
    private CityActionState? mode;
    private bool isStateChanged, isExecutionInProgress, isDisabled;

    public void SetConfiguration(IBehaviorRuleConfiguration value) => configuration = value;

    /// <summary>Starts and ends behaviours so that they match the entity's state and the mode.</summary>
    public void UpdateEnterBehaviors(CityActionState? newMode)
    {
        mode = newMode;
        isStateChanged = isExecutionInProgress;
        if (isExecutionInProgress)
            return;
        var created = enterBehaviorCache.UpdateInfos(
            configuration.GetEnterBehaviourInfos(view.CityEntity.State, mode, view.CityEntity));
        if (!isDisabled)
            Execute(created);
    }

    /// <summary>Runs the behaviours of a tap on the entity.</summary>
    public void UpdateSelectBehavior()
    {
        selectBehaviorCache.UpdateInfos(configuration.GetClickBehaviourInfos(view.CityEntity.State, mode, view.CityEntity));
        isExecutionInProgress = true;
        try
        {
            Execute(selectBehaviorCache.Behaviors);
        }
        finally
        {
            isExecutionInProgress = false;
        }

        if (isStateChanged)
            UpdateEnterBehaviors(mode);
    }

    /// <summary>Hides everything that the behaviours show, until <see cref="EnableBehaviors"/> is called.</summary>
    public void DisableBehaviours()
    {
        isDisabled = true;
        foreach (var behavior in enterBehaviorCache.Behaviors)
            behavior.Destroy();
    }

    public void EnableBehaviors()
    {
        if (!isDisabled)
            return;
        isDisabled = false;
        Execute(enterBehaviorCache.Behaviors);
    }

    public void Destroy()
    {
        isStateChanged = false;
        enterBehaviorCache.Destroy();
        selectBehaviorCache.Destroy();
    }

    private void Execute(IReadOnlyList<IEntityBehavior> behaviors)
    {
        for (var i = 0; i < behaviors.Count; i++)
            behaviors[i].Execute(view);
    }
}
