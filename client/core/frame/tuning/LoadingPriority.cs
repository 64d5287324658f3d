/*
 * Levels for background loading, where a larger number means more urgent.
 */
namespace Tessary.Client.Core.Frame.Tuning;

public enum LoadingPriority
{
    Low = 0,
    BelowNormal = 1,
    Normal = 2,
    High = 4,
}
