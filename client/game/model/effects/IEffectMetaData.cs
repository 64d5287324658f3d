namespace Tessary.Client.Game.Model.Effects;

/// <summary>How an effect is shown.</summary>
public interface IEffectMetaData
{
    /// <summary>The id of a value formatter.</summary>
    string Format { get; }

    /// <summary>The id of a value calculator.</summary>
    string Calculator { get; }
}
