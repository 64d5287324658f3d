global using Tessary.Platform.Hosting;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tessary.Client.Tests;

internal static class Assembly
{
    /// <summary>What tests expect doesn't depend on the computer's language.</summary>
    [ModuleInitializer]
    internal static void WriteNumbersPlainly() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
