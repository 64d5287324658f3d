/*
 * Stores entries as XML through the serializer's custom hooks: WriteXml emits the items, and
 * ReadXml adds them back, expecting the same key-then-value order. Both pass each key and value to
 * an XmlSerializer for its declared type, inside a named element.
 */
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace Tessary.Client.Core.Frame.Files;

/// <summary>
/// A dictionary that the XML serializer can read and write. Each entry is an "item" element with a "key" and a "value".
/// </summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IXmlSerializable where TKey : notnull
{
    public XmlSchema? GetSchema() => null;

    public void ReadXml(XmlReader reader)
    {
        // Must be taken before Read moves on: an empty element has no end tag to consume.
        var isEmpty = reader.IsEmptyElement;
        reader.Read();
        if (isEmpty)
            return;
        while (reader.MoveToContent() != XmlNodeType.EndElement)
        {
            reader.ReadStartElement("item");
            // Arguments are evaluated left to right, so the key is read first; a duplicate key
            // throws.
            Add(Read<TKey>(reader, "key"), Read<TValue>(reader, "value"));
            reader.ReadEndElement();
        }

        // Consumes the dictionary's own end tag, which the serializer leaves to ReadXml.
        reader.ReadEndElement();
    }

    public void WriteXml(XmlWriter writer)
    {
        foreach (var (key, value) in this)
        {
            writer.WriteStartElement("item");
            Write(writer, "key", key);
            Write(writer, "value", value);
            writer.WriteEndElement();
        }
    }

    private static T Read<T>(XmlReader reader, string element)
    {
        reader.ReadStartElement(element);
        var value = (T)new XmlSerializer(typeof(T)).Deserialize(reader)!;
        reader.ReadEndElement();
        return value;
    }

    private static void Write<T>(XmlWriter writer, string element, T value)
    {
        writer.WriteStartElement(element);
        new XmlSerializer(typeof(T)).Serialize(writer, value);
        writer.WriteEndElement();
    }
}
