using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Research.Features;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Named conditions for buildings. Templates use the names to say when a tab or a button is shown.</summary>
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

    /// <summary>Adds a condition that always holds. The caller can restrict it, for example to some types of buildings.</summary>
    protected IRuleCondition Add(string name)
    {
        conditions.Add((name, new RuleCondition()));
        return conditions[^1].Condition;
    }

    /// <summary>Adds a condition that holds for buildings that are neither being built nor upgraded.</summary>
    protected IRuleCondition Built(string name) => Add(name).ExceptStates(CONSTRUCTION, UPGRADING);

    /// <summary>Adds a condition that holds for finished, connected buildings once the feature is unlocked.</summary>
    protected void BuiltWith(string name, FeatureId feature) =>
        Built(name).WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, feature);
}

/// <summary>Provides all <see cref="BuildingConditions"/> by their names.</summary>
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
