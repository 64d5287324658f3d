/*
 * Guards the shipped German table against the keys that UsedKeys finds in code and content. The
 * tests look for missing translations, keys written twice, and placeholders or markup that differ
 * from the English key. The last test checks the key search itself on small samples, since a key
 * it overlooks would never be reported as missing.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tessary.Client.Tests.Core.Content.Localization;

public sealed partial class GermanTableTests
{
    /// <summary>
    /// Keeps characters such as umlauts and ampersands unescaped, so that the suggested lines can
    /// be pasted as they are.
    /// </summary>
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private static readonly LocalizationDataCollection German = LocalizationDataCollection.Load(new(FolderSource.Shipped),
        "de_DE")!;

    [Fact]
    public void Every_key_in_use_has_its_German()
    {
        // A key without an entry and one with an empty text both count as missing. Only the form
        // for a count of 1 is looked at.
        var missing = UsedKeys.All().Where(use => German.GetItem(use.Key)?.ValueFor(1) is null or "")
            .Select(use => $"  {JsonSerializer.Serialize(use.Key, Readable)}: \"\", // {use.Value}").ToList();

        Assert.True(
            missing.Count == 0,
            $"Add these lines, with their German, to your feature's file in content/texts/de_DE:\n{string.Join('\n', missing)}");
    }

    /// <summary>
    /// Reads the raw lines, because a loaded table no longer shows duplicates. Cutting at the first
    /// quote, colon and space leaves the key, and pieces of one character, such as braces, are
    /// skipped.
    /// </summary>
    [Fact]
    public void No_key_is_translated_twice() => Assert.Empty(FolderSource.Shipped.List("texts/de_DE")
        .SelectMany(file => File.ReadLines(Path.Combine(FolderSource.Shipped.Folder, file)))
        .Select(line => line.Split("\": ")[0]).Where(key => key.Length > 1).GroupBy(key => key).Where(uses => uses.Count() > 1)
        .Select(uses => uses.Key));

    /// <summary>
    /// The key is the English text, and each plural form must match it: "%s days" has one %s, so
    /// "%s Tag" needs one too.
    /// </summary>
    [Fact]
    public void German_keeps_the_placeholders_and_markup_of_its_English() => Assert.Empty(German.DataItems
        .Where(item => item.Value.Values.Any(form => PlaceholdersOf(form) != PlaceholdersOf(item.Key)))
        .Select(item => item.Key));

    [Fact]
    public void Keys_are_found_however_they_are_written()
    {
        // "no key" is never translated and "a|b" has no capital context, so neither is expected.
        // "Passed" is found through the call that hands it to the parameter given.
        const string code = """
            class Sample
            {
                const string Named = "Named";
                string[] later = ["AW|Kept " + "for later", "no key", "a|b"];
                void Show(bool many, string given)
                {
                    this._("Plain %s", "argument");
                    Translation.Of(many ? Named : "Two " + "parts");
                    label.Key = "Assigned";
                    this._(given);
                }
                void Call() => Show(true, "Passed");
            }
            """;
        // "$(key)" is filled in by whoever uses the template, and the key of an Item is no text.
        // The default of the parameter does count.
        const string template = """
            <Template>
              <Param name="key" value="Default" />
              <Text name="label" key="$(key)" Window.title-key="Title" hint="MOBILE|Hint" />
              <Item key="chosen" />
            </Template>
            """;

        Assert.Equal(
            ["AW|Kept for later", "Plain %s", "Named", "Two parts", "Assigned", "Passed"],
            UsedKeys.InCode([("", code)]).Select(use => use.Key));
        Assert.Equal(["Default", "Title", "MOBILE|Hint"], UsedKeys.InContent(template));
    }

    /// <summary>
    /// Sorted, because German may need the placeholders in another order.
    /// </summary>
    private static string PlaceholdersOf(string text) =>
        string.Concat(Placeholder().Matches(text).Select(match => match.Value).Order());

    [GeneratedRegex(@"%[sd]|\{\d[^}]*\}|</?\w+[^>]*>")]
    private static partial Regex Placeholder();
}
