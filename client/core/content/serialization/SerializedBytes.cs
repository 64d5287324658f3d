namespace Tessary.Client.Core.Content.Serialization;

/// <summary>Reads what is in memory already, and passes empty fields quickest.</summary>
public sealed class SerializedBytes(byte[] bytes, int length) : MemoryStream(bytes, 0, length, writable: false, publiclyVisible: true)
{
    /// <summary>Goes on by one byte if that is zero.</summary>
    public bool PassZero()
    {
        var place = Position;
        if (place >= Length || GetBuffer()[place] != 0)
            return false;
        Position = place + 1;
        return true;
    }
}
