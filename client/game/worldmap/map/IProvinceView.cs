namespace Tessary.Client.Game.WorldMap.Map;

public interface IProvinceView
{
    Node Node { get; }

    /// <summary>By which the pool knows it.</summary>
    string TemplateName { get; }

    /// <summary>Gives the panel back.</summary>
    void ResetView();
}
