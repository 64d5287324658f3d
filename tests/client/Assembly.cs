global using Tessary.Platform.Hosting;
using System.Runtime.CompilerServices;
using Tessary.Api.Json;

namespace Tessary.Client.Tests;

internal static class Assembly
{
    [ModuleInitializer]
    internal static void BeginAsTheProgramDoes() => WireCulture.Use();
}
