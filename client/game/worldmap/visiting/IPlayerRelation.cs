namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>What two players are to each other.</summary>
public interface IPlayerRelation
{
    int RelationId { get; }

    string RelationStatusName { get; }

    string Description { get; }

    bool Visible { get; }
}
