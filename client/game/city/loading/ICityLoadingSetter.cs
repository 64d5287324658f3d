namespace Tessary.Client.Game.City.Loading;

public interface ICityLoadingSetter
{
    void SetCityScenesLoading(bool isLoading);
}
