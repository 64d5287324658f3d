/*
 * Compares the types of the client's assembly with the bindings of an idle client, in both
 * directions. One test lists contracts that are needed but neither bound nor marked, the other
 * lists marks on contracts that have since been bound. Both hand their names to AssertNone, which
 * fails with the whole list.
 */
using System.Reflection;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Tests.Core.Frame;

/// <summary>Holds the client's contracts against what its installers bind.</summary>
public sealed class UnbuiltTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each one starts a client here and ends it in
    /// Dispose.
    /// </summary>
    private readonly TestClient client = TestClient.Idle();

    private static IEnumerable<Type> All => typeof(PlaceAttribute).Assembly.GetTypes();

    public void Dispose() => client.Dispose();

    [Fact]
    public void WhatAFeatureAsksForIsBoundOrMarkedAsUnbuilt() => AssertNone("Bind these, or mark them [Unbuilt]", client.Container
        .FindGaps(All.Where(
            type => new[] { typeof(Component), typeof(QuorController), typeof(IStartupParser) }.Any(type.IsAssignableTo)))
        .Concat(All.Where(type => type.IsAssignableTo(typeof(CommandBase)) && !IsUnbuilt(type) && !IsBound(type)).Select(NameOf)));

    [Fact]
    public void WhatIsBoundIsNotMarkedAsUnbuilt() =>
        AssertNone("Take [Unbuilt] off these", All.Where(type => IsUnbuilt(type) && IsBound(type)).Select(NameOf));

    /// <summary>
    /// Several types can lack the same contract, so names are made distinct, and sorted to keep the
    /// message stable.
    /// </summary>
    private static void AssertNone(string advice, IEnumerable<string> contracts)
    {
        var list = contracts.Distinct().Order().ToList();
        Assert.True(list.Count == 0, $"{advice}:\n{string.Join('\n', list)}");
    }

    private static string NameOf(Type type) => type.Name;

    private static bool IsUnbuilt(Type type) => type.IsDefined(typeof(UnbuiltAttribute));

    /// <summary>
    /// A type that is no interface has to be a command, or the cast throws. Commands are resolved
    /// first because the command itself knows whether it has a handler.
    /// </summary>
    private bool IsBound(Type type) =>
        type.IsInterface ? client.Container.HasBinding(type) : ((CommandBase)client.Container.Resolve(type)).IsBound;
}
