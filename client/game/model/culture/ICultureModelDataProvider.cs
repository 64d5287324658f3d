namespace Tessary.Client.Game.Model.Culture;

public interface ICultureModelDataProvider
{
    bool HasEnoughCulture(int amount);
}
