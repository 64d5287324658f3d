using Tessary.Client.Game.City.Cameras;
using static Tessary.Platform.Chance.RandomSource;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Lets plants grow on the land around a city. The woods look the same at every visit.</summary>
/// <param name="isCleared">Whether the cell belongs to the city.</param>
/// <param name="isTaken">Whether something else, such as a river, already lies at that place in the world.</param>
public sealed class Woods(Func<int, int, bool> isCleared, Func<Vector2, bool>? isTaken = null)
{
    private const int FarFromCity = 4;

    private static readonly string[]
        Firs = ["tree_fir_0", "tree_fir_1", "tree_fir_0", "tree_fir_2", "tree_fir_1"],
        Oaks = ["tree_oak_0", "tree_oak_1", "tree_oak_2", "tree_oak_0", "tree_oak_2", "tree_poplar", "tree_apple"],
        Showy = ["tree_apple", "tree_blossom", "tree_gold", "tree_apple", "tree_poplar", "tree_oak_1"],
        Shrubs = ["bush_0", "bush_1", "bush_2", "bush_0", "rock_1", "rock_2", "flowers_0", "flowers_1"],
        Low = ["flowers_0", "flowers_1", "flowers_0", "flowers_1", "rock_0", "mushrooms", "stump"];

    /// <summary>Returns the plants in a part of the world, sorted from the back to the front.</summary>
    public List<Plant> Grow(Rect area)
    {
        Vector2[] corners = [area.Min, area.Max, new(area.XMin, area.YMax), new(area.XMax, area.YMin)];
        var cells = Array.ConvertAll(corners, SceneProjectionHelper.GetGridPoint);
        var (first, last) = (cells.Aggregate(Vector2.Min), cells.Aggregate(Vector2.Max));
        List<Plant> plants = [];
        for (var y = (int)first.Y; y <= last.Y; y++)
        {
            for (var x = (int)first.X; x <= last.X; x++)
            {
                if (area.Contains(SceneProjectionHelper.GetWorldPosition(x, y)))
                    GrowOn(x, y, plants);
            }
        }

        plants.Sort(static (a, b) => b.Position.Y.CompareTo(a.Position.Y));
        return plants;
    }

    /// <summary>
    /// Returns smooth random noise for a cell. Neighbouring cells have similar values, in patches about <paramref name="size"/>
    /// cells wide.
    /// </summary>
    private static float Patches(int x, int y, float size, int salt)
    {
        var (left, top) = ((int)MathF.Floor(x / size), (int)MathF.Floor(y / size));
        var (across, down) = (x / size - left, y / size - top);
        return float.Lerp(
            float.Lerp(Roll(left, top, salt), Roll(left + 1, top, salt), across),
            float.Lerp(Roll(left, top + 1, salt), Roll(left + 1, top + 1, salt), across), down);
    }

    private void GrowOn(int x, int y, List<Plant> plants)
    {
        var distance = DistanceToCity(x, y);
        if (distance == 0)
        {
            EdgeLawn(x, y, plants);
            return;
        }

        if (Choose(x, y, distance) is not { } kinds)
            return;
        var place = SceneProjectionHelper.GetWorldPosition(x + (Roll(x, y, 1) - 0.5f) * 0.5f, y + (Roll(x, y, 2) - 0.5f) * 0.5f);
        if (isTaken?.Invoke(SceneProjectionHelper.GetWorldPosition(x + 0.5f, y + 0.5f)) == true)
            return;
        plants.Add(new Plant(kinds[(int)(Roll(x, y, 3) * kinds.Length)], place, float.Lerp(0.85f, 1.1f, Roll(x, y, 9))));
    }

    private void EdgeLawn(int x, int y, List<Plant> plants)
    {
        const float Near = -0.1f, Far = 1.1f;
        Lay(x, y - 1, 'x', x, y + Near);
        Lay(x, y + 1, 'x', x, y + Far);
        Lay(x - 1, y, 'y', x + Near, y);
        Lay(x + 1, y, 'y', x + Far, y);

        void Lay(int besideX, int besideY, char axis, float atX, float atY)
        {
            if (!isCleared(besideX, besideY))
                plants.Add(
                    new Plant($"kerb_{axis}_{(int)(Roll(x, y, 10) * 4)}", SceneProjectionHelper.GetWorldPosition(atX, atY), 1));
        }
    }

    private string[]? Choose(int x, int y, int distance)
    {
        var chance = Roll(x, y, 4);
        var thickness = Math.Clamp((Patches(x, y, 6, 5) - 0.2f) * 3.5f, 0.04f, 1);
        var trees = thickness * (distance == FarFromCity ? 0.56f : 0.16f * distance - 0.04f);
        if (chance < trees && !WouldHideCity(x, y))
        {
            var kind = Patches(x, y, 9, 6) + (Roll(x, y, 7) - 0.5f) * 0.35f;
            return Roll(x, y, 8) < (distance < FarFromCity ? 0.25f : 0.05f) ? Showy : kind < 0.47f ? Firs : Oaks;
        }

        var undergrowth = distance < FarFromCity ? 0.13f : 0.07f;
        return chance < 1 - 2 * undergrowth || distance == 1 ? null : chance > 1 - undergrowth ? Shrubs : Low;
    }

    private int DistanceToCity(int x, int y)
    {
        // Looks only in eight directions, because each plot of a city is too wide to be missed.
        for (var reach = 0; reach < FarFromCity; reach++)
        {
            for (var probe = 0; probe < 9; probe++)
            {
                if (isCleared(x + (probe % 3 - 1) * reach, y + (probe / 3 - 1) * reach))
                    return reach;
            }
        }

        return FarFromCity;
    }

    private bool WouldHideCity(int x, int y)
    {
        for (var up = 0; up <= 2; up++)
        {
            if (isCleared(x - up - 1, y - up) || isCleared(x - up, y - up - 1) || isCleared(x - up - 1, y - up - 1))
                return true;
        }

        return false;
    }

    /// <param name="Kind">The name of the plant's picture.</param>
    /// <param name="Position">The position of the picture's anchor in the world.</param>
    /// <param name="Scale">The scale of the picture.</param>
    public sealed record Plant(string Kind, Vector2 Position, float Scale);
}
