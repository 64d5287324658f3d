namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>An unknown format is reported.</summary>
public interface IBonusValueFormattingProvider
{
    /// <summary>A whole number by which values of that format compare; 0 for an unknown format.</summary>
    int ParsedValue(string formatId, float value);

    /// <summary>Empty for an unknown format.</summary>
    string Format(string formatId, float value, ICityEntityConfig? entityConfig, IEffectConfig? effectConfig);
}
