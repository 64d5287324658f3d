/*
 * Defines what yields the stat rows and gives subclasses CreateRow as the common way to build one.
 * The generic subclass covers rows that need no extra arguments.
 */
namespace Tessary.Client.Game.Buildings.Infos;

public abstract class BuildingInfoFactory
{
    [Inject] private readonly Container container = null!;

    public abstract IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject);

    /// <param name="arguments">Arguments for the row's constructor. The container supplies all other arguments.</param>
    protected TRow CreateRow<TRow>(BuildingInfoSubject subject, params object[] arguments) where TRow : BuildingInfoRow
    {
        var row = container.Create<TRow>(arguments);
        // A row reads its configs and values from the subject, which is null until Setup runs, so
        // no row may be handed out before this call.
        row.Setup(subject);
        return row;
    }
}

/// <summary>Creates exactly one row.</summary>
public sealed class BuildingInfoFactory<TRow> : BuildingInfoFactory where TRow : BuildingInfoRow
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) => [CreateRow<TRow>(subject)];
}
