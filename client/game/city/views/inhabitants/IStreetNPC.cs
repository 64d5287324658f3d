namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>A kind of character that may walk the streets.</summary>
public interface IStreetNPC
{
    string TemplateName { get; }

    int MaxOffset { get; }

    /// <summary>The kind of street that it walks.</summary>
    string ConnectionStrategyId { get; }

    IReadOnlyList<IStreetNPCCondition> Conditions { get; }
}
