namespace Tessary.Client.Game.City.Grid;

/// <summary>A rectangle of cells, from <see cref="Min"/> up to, but not including, <see cref="Max"/>.</summary>
public record struct GridRect(int X, int Y, int Width, int Height)
{
    public GridRect(GridPosition position, int width, int height) : this(position.X, position.Y, width, height)
    {
    }

    /// <summary>
    /// Setting the position moves the whole rectangle. Setting a minimum or a maximum changes the size instead.
    /// </summary>
    public GridPosition Position { readonly get => new(X, Y); set => (X, Y) = value; }

    public GridPosition Min { readonly get => Position; set => (XMin, YMin) = value; }

    public GridPosition Max { readonly get => new(XMax, YMax); set => (XMax, YMax) = value; }

    public int XMin { readonly get => X; set => (X, Width) = (value, XMax - value); }

    public int YMin { readonly get => Y; set => (Y, Height) = (value, YMax - value); }

    public int XMax { readonly get => X + Width; set => Width = value - X; }

    public int YMax { readonly get => Y + Height; set => Height = value - Y; }

    public void Set(int x, int y, int width, int height) => this = new GridRect(x, y, width, height);

    public readonly bool Contains(GridPosition cell) => X <= cell.X && cell.X < XMax && Y <= cell.Y && cell.Y < YMax;

    /// <summary>Rectangles that only touch do not overlap.</summary>
    public readonly bool Overlaps(GridRect other) => X < other.XMax && other.X < XMax && Y < other.YMax && other.Y < YMax;

    public override readonly int GetHashCode() => X ^ (Width << 2) ^ (Y >> 2) ^ (Height >> 1);

    public override readonly string ToString() => $"(x:{X}, y:{Y}, width:{Width}, height:{Height})";
}
