using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Tessary.Client.Tests.Content;

/// <summary>What no formatter holds: short lines, members in one order, and constants that don't shout.</summary>
public sealed class StyleTests
{
    private const int LongestLine = 130;

    private static readonly string Root = Path.GetDirectoryName(FolderSource.Shipped.Folder)!;

    private static readonly Lazy<List<(string Name, SyntaxTree Tree)>> Sources = new(() =>
    [
        .. Directory.EnumerateDirectories(Root).Where(room => Path.GetFileName(room) is not ("artifacts" or ".git"))
            .SelectMany(room => Directory.EnumerateFiles(room, "*.cs", SearchOption.AllDirectories)).AsParallel()
            .Select(file => (Path.GetRelativePath(Root, file), CSharpSyntaxTree.ParseText(File.ReadAllText(file)))),
    ]);

    [Fact]
    public void No_line_is_longer_than_can_be_read_at_a_glance() => Expect("Break these lines, unless a text in them is longer", source =>
        from line in source.GetText().Lines
        where line.Span.Length > LongestLine && !HoldsText(source, line.Span)
        select line.ToString().Trim());

    [Fact]
    public void Fields_come_before_constructors_and_those_before_properties_and_methods() => Expect("Move these up", source =>
        from type in source.GetRoot().DescendantNodes().OfType<TypeDeclarationSyntax>()
        let ranks = type.Members.Select(Rank).ToList()
        from place in Enumerable.Range(0, ranks.Count)
        where ranks[place] is { } rank && ranks.Take(place).Any(earlier => earlier > rank)
        select type.Members[place].ToString().Split('\n')[0]);

    /// <summary>Some are known by their names outside the code. Their list may only shrink.</summary>
    [Fact]
    public void No_new_constant_shouts()
    {
        var known = File.ReadAllLines(Path.Combine(Root, "tests", "client", "content", "KnownConstants.txt")).ToHashSet();
        var found = new HashSet<string>();
        Expect("Write constants as LikeThis", source =>
            from field in source.GetRoot().DescendantNodes().OfType<FieldDeclarationSyntax>()
            where field.Modifiers.Any(SyntaxKind.ConstKeyword)
            from constant in field.Declaration.Variables
            let name = constant.Identifier.Text
            where name.Length > 1 && name == name.ToUpperInvariant() && name.Any(char.IsLetter)
            where found.Add(name) && !known.Contains(name)
            select name);
        Assert.Equal([], known.Except(found));
    }

    private static void Expect(string advice, Func<SyntaxTree, IEnumerable<string>> findFaults)
    {
        var faults = Sources.Value.SelectMany(source => findFaults(source.Tree).Select(fault => $"{source.Name}: {fault}")).Order().ToList();
        Assert.True(faults.Count == 0, $"{advice}:\n{string.Join('\n', faults)}");
    }

    private static bool HoldsText(SyntaxTree source, TextSpan line) => source.GetRoot().DescendantTokens(line)
        .Any(token => token.Kind() is SyntaxKind.StringLiteralToken or SyntaxKind.InterpolatedStringTextToken
            or SyntaxKind.SingleLineRawStringLiteralToken or SyntaxKind.MultiLineRawStringLiteralToken);

    /// <summary>
    /// Methods also go from those for everybody to those for the class alone. Whatever else there is may stand anywhere.
    /// </summary>
    private static int? Rank(MemberDeclarationSyntax member) => member switch
    {
        FieldDeclarationSyntax => 0,
        ConstructorDeclarationSyntax => 1,
        PropertyDeclarationSyntax { ExplicitInterfaceSpecifier: null } when member.Parent is not InterfaceDeclarationSyntax => 2,
        MethodDeclarationSyntax { ExplicitInterfaceSpecifier: null } when member.Parent is not InterfaceDeclarationSyntax =>
            member.Modifiers.Any(SyntaxKind.PublicKeyword) ? 3
            : member.Modifiers.Any(SyntaxKind.ProtectedKeyword) ? 5
            : member.Modifiers.Any(SyntaxKind.InternalKeyword) ? 4
            : 6,
        _ => null,
    };
}
