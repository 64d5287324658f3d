using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts;

public interface IWorld : IServer
{
    string Id { get; }

    string Name { get; }

    int NumericId { get; }

    bool IsRecommended { get; }

    /// <summary>Whether new players can register in the world. Does not say whether the current player has registered.</summary>
    bool IsRegistered { get; }
}

/// <summary>A world of a market. Two worlds are equal if they have the same id and name.</summary>
public sealed record World(string Id, string Name, string Url, Locale Locale) : IWorld
{
    private readonly LoginWorldVO? vo;

    public World(LoginWorldVO vo, Locale locale) : this(vo.id, vo.name, vo.url, locale) => this.vo = vo;

    public int NumericId
    {
        get
        {
            if (vo is null)
                Log.Error($"View object of world {Id} is not set but numeric id is accessed!");
            return vo?.numericId ?? 0;
        }
    }

    public bool IsRecommended => vo?.best == true;

    public bool IsRegistered => vo?.register == true;

    public bool Equals(World? other) => other is not null && Id == other.Id && Name == other.Name;

    public override int GetHashCode() => HashCode.Combine(Id, Name);

    public override string ToString() =>
        $"World: Id = {Id} Name = {Name} URL = {Url} "
        + $"IsBest = {IsRecommended} IsRegistered = {IsRegistered} Login = {vo?.login == true}";
}
