/*
 * Holds a fixed set of Android device names and tells whether a given name is among them. The
 * low-memory check asks only if the reported memory is above its Android limit and the process is
 * not 64-bit.
 */
namespace Tessary.Client.Core.Frame.Devices;

/// <summary>Devices on which a 32-bit process runs out of memory, even if the device reports enough memory.</summary>
public static class SystemMemoryAndroidBlacklist
{
    /// <summary>
    /// Names must match in full but in any case: "MOTO E5" is found, "moto e5 pro" is not.
    /// </summary>
    private static readonly HashSet<string> Blacklist = new(StringComparer.OrdinalIgnoreCase)
    {
        "moto e5 play", "moto e5 plus", "Moto E (5)", "Galaxy J4 Core", "Galaxy Tab4 10.1", "Galaxy S4", "Galaxy Tab4 10.0",
        "Galaxy Note3", "Galaxy Note 10.1 2014 Edition", "Galaxy Tab4 8.0", "Galaxy S5", "Galaxy Tab A", "Galaxy J5(2016)",
        "Galaxy Tab A 8.0", "Galaxy Tab A 9.7", "Galaxy Tab E 9.6", "Galaxy J2 Pro", "LG K20 Plus", "LG X charge", "LG Stylo3",
        "LG Phoenix 4", "Fortune 2", "LG K20 V", "HUAWEI P9 lite mini", "Moto E (4)", "Moto E (4) Plus", "Moto G4 Play",
        "Galaxy J3 Eclipse", "Galaxy Tab A (2017)", "Galaxy J4+", "Galaxy J3 Mission", "Galaxy J6+", "5059S", "LG K8(2018)",
        "LG K9", "LG Premier Pro", "moto e5", "Lenovo Tab E10", "Cat S31", "Moto G (5) Plus",
    };

    public static bool Contains(string deviceName) => Blacklist.Contains(deviceName);
}
