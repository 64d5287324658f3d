namespace Tessary.Client.Game.Army;

/// <summary>A kind of building that trains units.</summary>
public interface IUnitOrigin
{
    /// <summary>The building's base name.</summary>
    string Id { get; }

    string Name { get; }

    /// <summary>As of the login.</summary>
    bool IsBuilt { get; }

    int OrderIndex { get; }
}
