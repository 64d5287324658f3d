/*
 * Calls WireCulture.Use before other code of this test module runs.
 */
using System.Runtime.CompilerServices;

namespace Tessary.World.Tests;

internal static class Assembly
{
    [ModuleInitializer]
    internal static void BeginAsTheProgramDoes() => WireCulture.Use();
}
