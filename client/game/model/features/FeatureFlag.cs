using System.Collections.Concurrent;

namespace Tessary.Client.Game.Model.Features;

/// <summary>A switch of the server's, known by identity.</summary>
public sealed class FeatureFlag
{
    private static readonly ConcurrentDictionary<string, FeatureFlag> AllFlags = [];

    private FeatureFlag()
    {
    }

    public static FeatureFlag GetFeatureFlagForString(string flag) => AllFlags.GetOrAdd(flag, _ => new FeatureFlag());
}
