using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Research.Features;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Conditions that the tabs of windows and the buttons of buildings name in their templates. A feature adds its own in a
/// subclass, which is found by itself.
/// </summary>
public abstract class BuildingConditions
{
    private readonly List<(string Name, IRuleCondition Condition)> conditions = [];

    public IReadOnlyList<(string Name, IRuleCondition Condition)> All
    {
        get
        {
            if (conditions.Count == 0)
                AddConditions();
            return conditions;
        }
    }

    protected abstract void AddConditions();

    /// <summary>Holds always, until it is given states, types or guards.</summary>
    protected IRuleCondition Add(string name)
    {
        conditions.Add((name, new RuleCondition()));
        return conditions[^1].Condition;
    }

    /// <summary>Holds for a building that is neither being built nor upgraded.</summary>
    protected IRuleCondition Built(string name) => Add(name).ExceptStates(CONSTRUCTION, UPGRADING);

    /// <summary>Holds for a building that stands, is connected and has its feature unlocked.</summary>
    protected void BuiltWith(string name, FeatureId feature) =>
        Built(name).WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, feature);
}

/// <summary>All <see cref="BuildingConditions"/> there are.</summary>
public sealed class CityEntityTabDataProvider : TabDataProvider<IRuleCondition>
{
    private readonly List<IRuleCondition> conditions = [];

    public override void Init()
    {
        foreach (var (name, condition) in FeatureParts.Find<BuildingConditions>()
            .SelectMany(type => ((BuildingConditions)Activator.CreateInstance(type)!).All)
            .Append((CommonTabDataProvider.NO_CONDITION, new RuleCondition())))
        {
            AddData(name, condition);
            conditions.Add(condition);
        }
    }

    public override void SetContainer(Container container) => conditions.ForEach(condition => condition.SetContainer(container));
}
