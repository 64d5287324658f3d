/*
 * Turns the state of a client into a flat dictionary of text facts, so that two states can be
 * compared. Of resolves each contract told at login and hands the model to Describe, which walks
 * its members and collections recursively and writes simple values under their path. Members
 * chooses what is read, and Try makes a failing getter a fact as well. Differences then lists the
 * paths on which two such dictionaries disagree.
 */
using System.Globalization;
using System.Reflection;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Tests.Survival;

/// <summary>What the client's models say of the player's world, each fact under the path that leads to it.</summary>
internal static class Beliefs
{
    /// <summary>
    /// Each member and each collection item uses up one level. At 0 only simple values are still
    /// written, and objects and collections are left out without a trace. A depth equal to this
    /// also marks the model itself.
    /// </summary>
    private const int Depth = 5;

    /// <summary>What every login is told at once. Much else is only asked for when the player looks at it.</summary>
    private static readonly string[] ToldAtLogin =
    [
        "ICityEntitiesModelDataProvider", "IResourceModelDataProvider", "IInventoryDataProvider", "IQuestModelDataProvider",
        "IOwnPlayerModelDataProvider", "IWorkersDataProvider", "IPopulationModelDataProvider", "ICultureModelDataProvider",
        "IExpansionModelDataProvider", "IArmyModelDataProvider", "IRelicsModelDataProvider", "IAncientWondersDataProvider",
    ];

    /// <summary>Parts of the names of members that belong to the moment.</summary>
    private static readonly string[] Fleeting =
    [
        "Previous", "LastServer", "LastSeen", "IsNew", "WithNew", "Popup", "Next", "Random", "Time", "Elapsed", "Remaining",
            "Seconds",
        "Countdown", "CurrentProduct", "Csfr", "Session", "Token", "Sprite", "Color", "Magnitude", "NamesList",
    ];

    /// <summary>Of types that are the same for everybody, so that their name is enough.</summary>
    private static readonly string[] OfEverybody = ["Config", "ResourceInfo"];

    /// <summary>
    /// Has to stay below ToldAtLogin, because static fields are initialised in the order of the
    /// text. A name that matches no type is passed over silently.
    /// </summary>
    private static readonly List<Type> Contracts =
    [
        .. typeof(GameStateId).Assembly.GetTypes().Where(type => ToldAtLogin.Contains(type.Name)),
    ];

    public static Dictionary<string, string> Of(TestClient client)
    {
        var facts = new Dictionary<string, string>();
        foreach (var contract in Contracts)
        {
            if (ResolveFor(client.Container, contract) is { } model)
                Describe(contract.Name, contract, model, Depth, facts);
        }

        return facts;
    }

    /// <summary>
    /// A path known to one side only counts as a difference and shows "-" for the other.
    /// </summary>
    public static List<string> Differences(Dictionary<string, string> before, Dictionary<string, string> after) =>
    [
        .. before.Keys.Union(after.Keys).Order().Where(path => before.GetValueOrDefault(path) != after.GetValueOrDefault(path))
            .Select(path => $"{path}: {before.GetValueOrDefault(path, "-")} | {after.GetValueOrDefault(path, "-")}"),
    ];

    /// <summary>
    /// Null means that this client has no such model, and Of then leaves the contract out.
    /// </summary>
    private static object? ResolveFor(Container container, Type contract)
    {
        try
        {
            return container.HasBinding(contract) ? container.Resolve(contract) : null;
        }
        catch (InjectionException)
        {
            // Only certain classes get it.
            return null;
        }
    }

    private static void Describe(string path, Type type, object? value, int depth, Dictionary<string, string> facts)
    {
        switch (value)
        {
            // Enums are caught here, so the client's own are written by name and not walked as
            // objects.
            case null or string or bool or Enum:
            case IFormattable and ValueType when value.GetType().Namespace is "System" or "System.Numerics":
                // By itself the client tells no more than that something can be collected.
                facts[path] = Convert.ToString(value, CultureInfo.InvariantCulture)?
                    .Replace(CityEntityState.PRODUCING_COLLECTABLE.Name, CityEntityState.PRODUCTION_FINISHED.Name) ?? "none";
                break;
            // Stands above the cases for collections and objects, so that nothing of this kind is
            // walked even if it would match them.
            case Node or Component or SignalBase or Delegate:
                break;
            case IEnumerable items when depth > 0:
                // Items are told apart by content, not by position, so a different order makes no
                // difference. Each gets a dictionary of its own, whose sorted facts become the
                // key, and equal items add a "+": the numbers 3, 3 under P give "P[=3]" with the
                // value "++". An empty collection leaves no fact.
                foreach (var item in items)
                {
                    var about = new Dictionary<string, string>();
                    Describe("", item?.GetType() ?? typeof(object), item, depth - 1, about);
                    var sorted = about.Select(fact => $"{fact.Key}={fact.Value}").Order(StringComparer.Ordinal);
                    var key = $"{path}[{string.Join(' ', sorted)}]";
                    facts[key] = facts.GetValueOrDefault(key) + "+";
                }

                break;
            case not IEnumerable when depth > 0
                && value.GetType().Namespace?.StartsWith("Tessary", StringComparison.Ordinal) == true:
                var isShared = depth < Depth && OfEverybody.Any(value.GetType().Name.Contains);
                // An interface is read by what it declares, any other type by the class of the
                // value. For shared types the other getters are not even called, as reading waits
                // until Try.
                foreach (var (name, returns, read) in Members(type.IsInterface ? type : value.GetType(), value, depth == Depth))
                {
                    if (!isShared || name.Equals("Id", StringComparison.OrdinalIgnoreCase))
                        Describe($"{path}.{name}", returns, Try(read), depth - 1, facts);
                }

                break;
        }
    }

    /// <summary>
    /// Getters are read at every level, but methods named Get, Is or Has only on the model itself.
    /// Whatever takes parameters drops out, indexers included. Fleeting matches anywhere in a name,
    /// so GetRemainingTime is dropped.
    /// </summary>
    private static IEnumerable<(string Name, Type Type, Func<object?> Read)> Members(Type type, object owner, bool withMethods) =>
        type.GetMethods().Where(method => !method.IsStatic && !method.IsGenericMethod && method.GetParameters().Length == 0)
            .Select(method => (method, name: method.IsSpecialName ? method.Name.Replace("get_", "") : method.Name))
            .Where(each => each.method.IsSpecialName ? each.method.Name.StartsWith("get_", StringComparison.Ordinal)
                : withMethods && (each.name.StartsWith("Get") || each.name.StartsWith("Is") || each.name.StartsWith("Has")))
            .Where(each => each.name != "GetType" && each.method.ReturnType != typeof(void) && !Fleeting.Any(each.name.Contains))
            .Select(each => (each.name, each.method.ReturnType, (Func<object?>)(() => each.method.Invoke(owner, null))));

    /// <summary>
    /// Invoke wraps what the member throws. The name of the inner exception becomes the value, so a
    /// member that fails alike in both states makes no difference.
    /// </summary>
    private static object? Try(Func<object?> read)
    {
        try
        {
            return read();
        }
        catch (TargetInvocationException failure)
        {
            return failure.InnerException!.GetType().Name;
        }
    }
}
