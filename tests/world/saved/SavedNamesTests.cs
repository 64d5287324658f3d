/*
 * Guards the format of saved worlds by comparing a noted list of names with the names that the
 * code would save now. NamesNow collects the classes marked with SavedAs, and City, and NamesIn
 * walks through their serialized form down to plain values. Each value becomes one line with its
 * path and kind, so that a renamed property shows up as one lost and one added line.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests;

/// <summary>
/// What players have on their disks is found by its names. The file beside this one holds all of them, in the paths of the
/// documents.
/// </summary>
public sealed class SavedNamesTests
{
    private const string List = "tests/world/saved/names.txt";

    [Fact]
    public void What_is_saved_keeps_its_name()
    {
        // This reads the copy beside the test binaries. List is the path in the repository, for
        // the messages only.
        var noted = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "saved", "names.txt"));
        string[] names = [.. NamesNow()];
        // Except compares sets, so the order of the lines in the file does not matter.
        string[] lost = [.. noted.Except(names)], added = [.. names.Except(noted)];

        Assert.True(lost.Length == 0, $"""
            Players have these in their saved worlds, and nothing reads them any more:
            {string.Join('\n', lost)}
            What has another name in the code needs its old one for the file: [JsonPropertyName("...")] on a property, or
            [property: JsonPropertyName("...")] in a record's parameter list, and [SavedAs("...")] on a class. The members of an
            enum are saved by number.
            Take a line out of {List} only if what it held may be lost.
            """);
        Assert.True(added.Length == 0, $"""
            These are saved from now on, and will keep their names. Are they good ones? Then add them to {List}:
            {string.Join('\n', added)}
            """);
    }

    private static IEnumerable<string> NamesNow()
    {
        // ToDictionary throws if two classes are saved under the same name, which fails the test
        // as well.
        var saved = typeof(LocalWorld).Assembly.GetTypes().Where(type => type.IsDefined(typeof(SavedAsAttribute)))
            .ToDictionary(SavedAsAttribute.NameOf);
        // A kind of quest adds only its name, as a possible value of a quest's Of. The other
        // documents are listed member by member.
        return saved.Where(each => each.Value.IsSubclassOf(typeof(QuestKind))).Select(kind => $"City.Quests[].Of = {kind.Key}")
            .Concat(saved.Where(each => !each.Value.IsSubclassOf(typeof(QuestKind))).Append(new("City", typeof(City)))
                .SelectMany(document => NamesIn(document.Value, document.Key)))
            .Order(StringComparer.Ordinal);
    }

    /// <summary>
    /// The recursion ends only at plain values, so a saved type must not contain itself. Under a
    /// path P, a list of numbers gives "P[]: number", and a dictionary from text to numbers gives
    /// "P[text]: number".
    /// </summary>
    private static IEnumerable<string> NamesIn(Type type, string path)
    {
        // A nullable value is listed like its underlying type, so making a number optional does
        // not change the list.
        var form = JsonSerializerOptions.Default.GetTypeInfo(Nullable.GetUnderlyingType(type) ?? type);
        // A property that has neither a setter nor a constructor parameter is left out, because
        // reading a document could not fill it. An enum gets one line per member with its number,
        // so renumbering a member is noticed.
        return form.Kind switch
        {
            JsonTypeInfoKind.Object => form.Properties
                .Where(each => !each.IsExtensionData && (each.Set is not null || each.AssociatedParameter is not null))
                .SelectMany(property => NamesIn(property.PropertyType, $"{path}.{property.Name}")),
            JsonTypeInfoKind.Enumerable => NamesIn(form.ElementType!, path + "[]"),
            JsonTypeInfoKind.Dictionary => NamesIn(form.ElementType!, $"{path}[{KindOf(form.KeyType!)}]"),
            _ when form.Type.IsEnum => Enum.GetValues(form.Type).Cast<Enum>().Select(value => $"{path} = {value:d} {value}"),
            _ => [$"{path}: {KindOf(form.Type)}"],
        };
    }

    /// <summary>
    /// Whatever is neither text nor a yes or no counts as a number, so a change from int to long
    /// leaves the line as it is.
    /// </summary>
    private static string KindOf(Type type) => type switch
    {
        _ when type == typeof(string) => "text",
        _ when type == typeof(bool) => "yes or no",
        _ => "number",
    };
}
