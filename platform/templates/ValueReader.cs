/*
 * Turns the text or markup of a setting into a value in two steps. Reading happens once: it
 * resolves named values, parses text, loads assets and picks types, and wraps the result in a
 * ValueMaker. Running that delegate then gives the value, and lists, maps and records are built
 * anew on each run. Read chooses between FromText and FromElement, which call themselves and each
 * other for items, entries and members. Makers that come from References look into the copy, so
 * they must be run with one.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Tessary.Platform.Templates;

/// <summary>Makes a value that an XML file describes. Every call makes new lists and records.</summary>
/// <param name="copy">The copy of the template that will contain the value. Null if the file is not a template.</param>
internal delegate object? ValueMaker(TemplateCopy? copy);

/// <summary>
/// Converts the texts and elements of XML files to values of a given C# type. Throws an exception if that is not possible.
/// </summary>
internal sealed class ValueReader(AssetLibrary library, References? references = null)
{
    public static bool IsAsset(Type type) => type.IsAssignableTo(typeof(IAsset));

    /// <summary>
    /// The type of the items, if the type is an array, a list or an interface of lists such as <see cref="IEnumerable{T}"/>.
    /// Otherwise null.
    /// </summary>
    public static Type? ItemType(Type type) => type.IsArray
        ? type.GetElementType()
        : type.IsGenericType && type.GenericTypeArguments is [var item]
        && type.IsAssignableFrom(typeof(List<>).MakeGenericType(item)) ? item : null;

    /// <summary>
    /// The type must be one for which ItemType finds an item type. An interface such as
    /// IReadOnlyList gets a List. The item makers run again for each copy, so nested records are
    /// not shared between copies.
    /// </summary>
    public static ValueMaker ListOf(Type type, IReadOnlyList<ValueMaker> items)
    {
        var itemType = ItemType(type)!;
        var listType = type.IsArray ? null : typeof(List<>).MakeGenericType(itemType);
        return copy =>
        {
            var array = Array.CreateInstance(itemType, items.Count);
            for (var i = 0; i < items.Count; i++)
                array.SetValue(items[i](copy), i);
            return listType is null ? array : Activator.CreateInstance(listType, array);
        };
    }

    public ValueMaker Read(Type type, Setting setting) =>
        setting.Element is { } element ? FromElement(type, element) : FromText(type, setting.Text, setting.Place);

    public ValueMaker FromText(Type type, string written, Place place = default)
    {
        var text = StyleSheet.Of(library).Resolve(written);
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (ItemType(type) is { } itemType)
        {
            // A comma anywhere makes commas the only separator, so "1 2, 3 4" gives the items "1
            // 2" and "3 4", while "1 2 3" gives three. Empty text gives an empty list.
            var items = text.Split(
                text.Contains(',') ? ',' : ' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            return ListOf(type, [.. items.Select(item => FromText(itemType, item, place))]);
        }

        if (references is not null && References.CanFind(type))
            return references.Find(type, text);
        // Evaluated now and not in the delegate, so bad text fails during reading, and all copies
        // share the one parsed value or asset.
        return Always(IsAsset(type) ? LoadAsset(type, text, place) : Parse(type, text));
    }

    public ValueMaker FromElement(Type type, Markup element)
    {
        if (type == typeof(Template) && element.Items.Any())
            return Always(Template.Inline(library, element));

        // The short form: a lone value attribute is read as text, unless the type has a member of
        // that name, which the attribute then sets.
        if (element.Attributes is [{ Name: "value" } only] && element.Children.Count == 0 && Member.Find(type, "value") is null)
            return FromText(type, only.Text, only.Place);
        if (ItemType(type) is { } itemType)
            return ListOf(type, [.. element.Items.Select(item => FromElement(itemType, item))]);
        if (type.GenericTypeArguments is [var key, var value] && typeof(Dictionary<,>).MakeGenericType(key, value) is var map
            && type.IsAssignableFrom(map))
            return MapOf(map, key, value, element);
        // If a member's element holds exactly one item, that item describes the record, and its
        // name can choose a subclass. Otherwise the element's own settings fill the record.
        return element.IsMember && element.Items.ToList() is [var record] ? RecordOf(type, record) : RecordOf(type, element);
    }

    // This is a separate method so that the lambda keeps only the value in memory, and not the variables of the code that read
    // the value. There are tens of thousands of these lambdas.
    private static ValueMaker Always(object? value) => _ => value;

    private static object? Parse(Type type, string text)
    {
        if (type == typeof(string) || type == typeof(object))
            return text;
        if (type == typeof(Vector2))
            return Numbers.ParseVector(text);
        // Flags go straight to Enum.Parse, which combines names: "top-left, right" becomes
        // "topleft, right". Other enums pass through EnumName first, which refuses numbers that
        // Enum.Parse would accept.
        if (type.IsEnum)
            return Enum.Parse(
                type, type.IsDefined(typeof(FlagsAttribute)) ? text.Replace("-", "") : EnumName(type, text), ignoreCase: true);
        if (type.IsPrimitive)
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        if (type.GetMethod("Parse", [typeof(string), typeof(IFormatProvider)]) is { } parseInCulture)
            return parseInCulture.Invoke(null, [text, CultureInfo.InvariantCulture]);
        return type.GetMethod("Parse", [typeof(string)]) is { } parse
            ? parse.Invoke(null, [text])
            : throw new FormatException(
                $"a {type.Name} cannot be written as text; give it an element, or the type a Parse method");
    }

    private static string EnumName(Type type, string text) =>
        Array.Find(Enum.GetNames(type), name => Member.Normalize(name) == Member.Normalize(text))
        ?? throw new FormatException($"expected one of {string.Join(", ", Enum.GetNames(type))}");

    /// <summary>
    /// Load needs the type as a type argument, but it is known only at run time, hence the
    /// reflection. An empty path means no asset and reports nothing.
    /// </summary>
    private object? LoadAsset(Type type, string path, Place place) => path == "" ? null : typeof(ValueReader)
        .GetMethod(nameof(Load), BindingFlags.Instance | BindingFlags.NonPublic)!.MakeGenericMethod(type)
        .Invoke(this, [path, place]);

    private T? Load<T>(string path, Place place) where T : class, IAsset<T>
    {
        if (library.Load<T>(path) is { } asset)
            return asset;
        place.Report($"there is no {typeof(T).Name} \"{path}\"");
        return T.Placeholder;
    }

    private ValueMaker MapOf(Type map, Type keyType, Type valueType, Markup element)
    {
        // The key is removed before the value is read. An entry with key="a" value="3" is then
        // left with only its value attribute, and so takes the short form in FromElement.
        var entries = element.Items.Select(item => (
            Key: FromText(keyType, item["key"] ?? throw new FormatException($"the entry in line {item.Place.Line} has no key")),
            Value: FromElement(valueType, item.Without("key")))).ToList();
        return copy =>
        {
            var result = (IDictionary)Activator.CreateInstance(map)!;
            // The indexer lets a later entry replace an earlier one with the same key, where Add
            // would throw.
            foreach (var (key, value) in entries)
                result[key(copy)!] = value(copy);
            return result;
        };
    }

    private ValueMaker RecordOf(Type declared, Markup element)
    {
        var type = element.IsMember || element.Name is "Item" or "Settings" || element.Name == declared.Name
            ? declared
            : TypeNames.Find(element.Name, declared);
        var members = new List<(Member Member, ValueMaker Value)>();
        foreach (var setting in element.Settings)
        {
            // Each setting is tried alone, so a bad one is reported and left out, and the member
            // keeps what the constructor gave it.
            setting.Try(() =>
            {
                var member = Member.Find(type, setting.MemberName)
                    ?? throw new FormatException($"{type.Name} has no such member");
                members.Add((member, Read(member.Type, setting)));
            });
        }

        return copy =>
        {
            var record = Activator.CreateInstance(type, nonPublic: true)!;
            foreach (var (member, value) in members)
                member.Set(record, value(copy));
            return record;
        };
    }
}
