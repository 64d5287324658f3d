/*
 * Collects the text keys that need a translation, without running the client. InCode parses C# and
 * picks expressions that are translated, assigned to a Key member or look like "CONTEXT|Text"; it
 * then follows names and branches to their possible constants. InContent picks attributes from
 * XML. All joins both with a fixed list of keys and gives each key one place of use.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Tessary.Client.Tests.Core.Content.Localization;

/// <summary>Finds the text keys in the client's source and in the shipped content.</summary>
internal static partial class UsedKeys
{
    /// <summary>Each key, with the name of a file that uses it.</summary>
    public static Dictionary<string, string> All()
    {
        var content = FolderSource.Shipped.Folder;
        var code = Directory.EnumerateFiles(Path.Combine(content, "..", "client"), "*.cs", SearchOption.AllDirectories);
        var inContent = Directory.EnumerateFiles(content, "*.xml", SearchOption.AllDirectories).Order()
            .SelectMany(file => InContent(File.ReadAllText(file)).Select(key => (Key: key, File: file)));
        // Code comes before content and the files are sorted, so DistinctBy keeps the same first
        // use on each run.
        return InCode(code.Order().Select(file => (file, File.ReadAllText(file)))).Concat(inContent)
            .Concat(LocaStringDummyCollection.Keys.Select(key => (Key: key, File: nameof(LocaStringDummyCollection))))
            .DistinctBy(use => use.Key).ToDictionary(use => use.Key, use => Path.GetFileNameWithoutExtension(use.File));
    }

    /// <summary>Constants that are translated or given as a key, and any constant that looks like "CONTEXT|Text".</summary>
    public static IEnumerable<(string Key, string File)> InCode(IEnumerable<(string File, string Source)> files)
    {
        // Parsing is spread over threads, and AsOrdered keeps the trees in the order of the files.
        var trees =
            files.AsParallel().AsOrdered().Select(each => CSharpSyntaxTree.ParseText(each.Source, path: each.File)).ToList();
        // All files share one compilation, so a constant declared in another file can be resolved.
        // The core library is reference enough for strings; nothing is emitted, so unknown types
        // do no harm.
        var compilation = CSharpCompilation.Create(
            null, trees, [MetadataReference.CreateFromFile(typeof(string).Assembly.Location)]);
        // Each expression is split into its alternatives, names are replaced by their values, and
        // those are split again. Plain literals are read directly; constants and sums of strings
        // go through the semantic model. What has no constant value gives null and drops out at
        // OfType.
        return trees.SelectMany(tree => tree.GetRoot().DescendantNodes()
            .Select(KeyExpressionOf).OfType<ExpressionSyntax>().SelectMany(Alternatives)
            .SelectMany(value => value is IdentifierNameSyntax name ? ValuesOf(name).SelectMany(Alternatives) : [value])
            .Select(value => (value as LiteralExpressionSyntax)?.Token.Value
                ?? compilation.GetSemanticModel(tree).GetConstantValue(value).Value)
            .OfType<string>().Where(HasWords).Select(key => (key, tree.FilePath)));
    }

    /// <summary>Attributes and parameters whose name ends in "key", and any value that looks like "CONTEXT|Text".</summary>
    public static IEnumerable<string> InContent(string xml) => XDocument.Parse(xml).Descendants().Attributes()
        .Where(attribute => WithContext().IsMatch(attribute.Value) || NamesAKey(attribute))
        .Select(attribute => attribute.Value).Where(key => !key.Contains("$(") && HasWords(key));

    // The plain key of an item is its place in a map.
    private static bool NamesAKey(XAttribute attribute) => (attribute.Parent!.Name.LocalName, attribute.Name.LocalName) switch
    {
        ("Item", "key") => false,
        (_, "TutorialObject.key" or "tutorial-key" or "help-screen-key") => false,
        ("Param", "value") => KeyName().IsMatch($"{attribute.Parent.Attribute("name")?.Value}"),
        (_, var name) => KeyName().IsMatch(name),
    };

    /// <summary>
    /// A literal with a context may be the start of a longer text, so the search climbs through the
    /// plus signs around it: "AW|Kept " + "for later" is returned as one expression. The other two
    /// cases take the first argument or the assigned value as it stands.
    /// </summary>
    private static ExpressionSyntax? KeyExpressionOf(SyntaxNode node) => node switch
    {
        InvocationExpressionSyntax { ArgumentList.Arguments: [var first, ..] } call
            when Translates().IsMatch($"{call.Expression}") => first.Expression,
        AssignmentExpressionSyntax { Left: MemberAccessExpressionSyntax { Name.Identifier.Text: "Key" } } setting =>
            setting.Right,
        LiteralExpressionSyntax { Token.Value: string text } literal when WithContext().IsMatch(text) =>
            literal.AncestorsAndSelf().TakeWhile(each => each == literal || each.IsKind(SyntaxKind.AddExpression))
                .Cast<ExpressionSyntax>().Last(),
        _ => null,
    };

    /// <summary>What the same file passes for a parameter, or assigns to a local; for any other name, the name itself.</summary>
    private static IEnumerable<ExpressionSyntax> ValuesOf(IdentifierNameSyntax name)
    {
        // Outside a method, as in a field initializer, the name is kept and later looked up as a
        // constant.
        if (name.FirstAncestorOrSelf<MethodDeclarationSyntax>() is not { } method)
            return [name];
        var local = method.DescendantNodes().OfType<VariableDeclaratorSyntax>().FirstOrDefault(
            each => each.Identifier.Text == $"{name}");
        // The position of the parameter, or -1. In Show(bool many, string given), given has
        // position 1, so the call Show(true, "Passed") yields "Passed".
        var place = method.ParameterList.Parameters.IndexOf(parameter => parameter.Identifier.Text == $"{name}");
        // A local gives its initializer, and a name that is neither gives itself. For a parameter
        // only calls by the bare method name in the same file count; with no such call the result
        // is empty.
        return place < 0
            ? [local?.Initializer?.Value ?? name]
            : name.SyntaxTree.GetRoot().DescendantNodes().OfType<InvocationExpressionSyntax>()
                .Where(call => $"{call.Expression}" == method.Identifier.Text && call.ArgumentList.Arguments.Count > place)
                .Select(call => call.ArgumentList.Arguments[place].Expression);
    }

    /// <summary>
    /// Takes conditionals and switches apart down to their branches: many ? Named : "Two " +
    /// "parts" gives the name and the sum. Conditions are left out, as they are never shown.
    /// </summary>
    private static IEnumerable<ExpressionSyntax> Alternatives(ExpressionSyntax expression) => expression switch
    {
        ParenthesizedExpressionSyntax inner => Alternatives(inner.Expression),
        ConditionalExpressionSyntax choice => [.. Alternatives(choice.WhenTrue), .. Alternatives(choice.WhenFalse)],
        SwitchExpressionSyntax choice => choice.Arms.SelectMany(arm => Alternatives(arm.Expression)),
        _ => [expression],
    };

    /// <summary>
    /// The placeholders go first because their own letters would count: "%d/%d" leaves only a slash
    /// and needs no translation.
    /// </summary>
    private static bool HasWords(string key) => Wording.Untranslated(key).Replace("%s", "").Replace("%d", "").Any(char.IsLetter);

    /// <summary>
    /// A capital first, exactly one bar, and no space right after it. "MOBILE|Hint" fits; "a|b" and
    /// "A||B" do not.
    /// </summary>
    [GeneratedRegex(@"^[A-Z][\w -]*\|[^| ][^|]*$")]
    private static partial Regex WithContext();

    [GeneratedRegex("key$", RegexOptions.IgnoreCase)]
    private static partial Regex KeyName();

    /// <summary>
    /// Matched against the whole text of the called expression, so the end anchor lets any receiver
    /// stand before it, as in this._ or label._.
    /// </summary>
    [GeneratedRegex(@"(\._|Translation\.Of|Instance\.GetText)$")]
    private static partial Regex Translates();
}
