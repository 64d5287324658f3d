using System.Xml;

namespace Tessary.Platform.Templates;

/// <summary>An XML element, together with its file and line for error messages.</summary>
internal sealed record Markup(string Name, IReadOnlyList<Setting> Attributes, IReadOnlyList<Markup> Children, Place Place)
{
    /// <summary>The deepest nesting of elements that is allowed. Each level takes stack space while a file is read.</summary>
    public const int MostLevels = 300;

    private static readonly XmlReaderSettings Reading = new() { DtdProcessing = DtdProcessing.Prohibit, IgnoreComments = true };

    /// <summary>Whether this XML element sets a property or field, as <c>&lt;Owner.member&gt;</c> does.</summary>
    public bool IsMember => Name.Contains('.');

    /// <summary>The attributes, and the child elements that set a property or field.</summary>
    public IEnumerable<Setting> Settings =>
        Attributes.Concat(
            Children.Where(child => child.IsMember).Select(child => new Setting(child.Name, "", child.Place, child)));

    public IEnumerable<Markup> Items => Children.Where(child => !child.IsMember);

    public string? this[string attribute]
    {
        get
        {
            foreach (var setting in Attributes)
            {
                if (setting.Name == attribute)
                    return setting.Text;
            }

            return null;
        }
    }

    /// <summary>Whether the XML file has a syntax error. The error was reported, and this element is a placeholder.</summary>
    public bool IsBroken { get; private init; }

    /// <summary>The root element of the file; null if there is no such file.</summary>
    public static Markup? Read(AssetLibrary library, string file) => library.Keep(file, static (library, file) =>
    {
        if (library.Source.Read(file) is not { } bytes)
            return null;
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(bytes), Reading);
            reader.MoveToContent();
            return ReadElement(reader, file);
        }
        catch (XmlException exception)
        {
            var place = new Place(file, exception.LineNumber);
            place.Report(exception.Message);
            return new Markup("Template", [], [new Markup(nameof(BrokenTemplate), [], [], place)], place) { IsBroken = true };
        }
    });

    public Markup Without(params ReadOnlySpan<string> attributes)
    {
        List<Setting>? left = null;
        for (var i = 0; i < Attributes.Count; i++)
        {
            if (attributes.Contains(Attributes[i].Name))
                left ??= [.. Attributes.Take(i)];
            else
                left?.Add(Attributes[i]);
        }

        return left is null ? this : this with { Attributes = left };
    }

    /// <summary>Replaces every <c>$(name)</c> with the value of that parameter. Drops attributes that become empty.</summary>
    public Markup Fill(IReadOnlyDictionary<string, string> parameters) => parameters.Count == 0 ? this : this with
    {
        Attributes = [.. Attributes
            .Select(setting => (Old: setting.Text, New: setting with { Text = Fill(setting.Text, parameters) }))
            .Where(pair => pair.New.Text != "" || pair.Old == "").Select(pair => pair.New)],
        Children = [.. Children.Select(child => child.Fill(parameters))],
    };

    private static string Fill(string text, IReadOnlyDictionary<string, string> parameters) => text.Contains("$(")
        ? parameters.Aggregate(text, (filled, parameter) => filled.Replace($"$({parameter.Key})", parameter.Value))
        : text;

    private static Markup ReadElement(XmlReader reader, string file)
    {
        Place Here() => new(file, ((IXmlLineInfo)reader).LineNumber);

        var name = reader.Name;
        var place = Here();
        var isEmpty = reader.IsEmptyElement;
        if (reader.Depth > MostLevels)
            throw new XmlException($"It is nested more than {MostLevels} levels deep.", null, place.Line, 0);
        List<Setting> attributes = [];
        List<Markup> children = [];
        while (reader.MoveToNextAttribute())
            attributes.Add(new Setting(reader.Name, reader.Value, Here()));
        while (!isEmpty && reader.Read() && reader.NodeType != XmlNodeType.EndElement)
        {
            if (reader.NodeType == XmlNodeType.Element)
                children.Add(ReadElement(reader, file));
        }

        return new Markup(name, attributes, children, place);
    }
}
