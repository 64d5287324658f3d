namespace Tessary.World.Storage;

/// <summary>Saves and loads the data that the players of a world share, as JSON documents.</summary>
internal sealed class DocumentStore(Database database)
{
    public byte[]? Load(string world, string kind, long id) => database.Single(
        "SELECT content FROM documents WHERE world = $1 AND kind = $2 AND id = $3", row => row.GetFieldValue<byte[]>(0),
        world, kind, id);

    public List<(long Id, byte[] Content)> LoadAll(string world, string kind) => database.All(
        "SELECT id, content FROM documents WHERE world = $1 AND kind = $2 ORDER BY id",
        row => (row.GetInt64(0), row.GetFieldValue<byte[]>(1)), world, kind);

    /// <summary>Saves a document, or deletes it if the content is null.</summary>
    public void Save(string world, string kind, long id, byte[]? content)
    {
        if (content is null)
            database.Execute("DELETE FROM documents WHERE world = $1 AND kind = $2 AND id = $3", world, kind, id);
        else
            database.Execute("INSERT OR REPLACE INTO documents VALUES ($1, $2, $3, $4)", world, kind, id, content);
    }
}
