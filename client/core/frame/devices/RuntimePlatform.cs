/*
 * Names the platforms by which the low-memory check chooses its rule.
 */
namespace Tessary.Client.Core.Frame.Devices;

public enum RuntimePlatform
{
    Desktop,
    Android,
    IPhone,
}
