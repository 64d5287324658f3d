namespace Tessary.Client.Game.Resources;

/// <summary>What the static data says of one kind.</summary>
public interface IResourceConfiguration
{
    ResourceType ResourceType { get; }

    string? Description { get; }

    /// <summary>The premium price of one missing unit.</summary>
    float Ratio { get; }

    /// <summary>The premium price of one missing unit in the spire's diplomacy.</summary>
    float Ratio2 { get; }

    bool IsTradeable { get; }

    bool IsCapped { get; }

    /// <summary>Already translated.</summary>
    string? Name { get; }

    int Quality { get; }

    /// <summary>The place among the goods of its quality.</summary>
    int Chain { get; }

    ResourceCategory Category { get; }

    void SetName(string name);
}
