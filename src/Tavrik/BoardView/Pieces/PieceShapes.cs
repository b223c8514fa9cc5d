namespace Tavrik.Game;

/// <summary>Templates for pieces that need more than a drawing.</summary>
public static class PieceShapes
{
    public static void AddTo(Templates templates)
    {
        // The flying effect looks like the dish that it creates.
        templates.Add("Pieces/PowerFood",
            static () => Variants("Pieces/DishLine", "Pieces/DishCross", "Pieces/DishPower", "Pieces/PowerFood"));
        foreach (var way in (ReadOnlySpan<string>)["Up", "Down", "Left", "Right"])
            templates.Add("Pieces/Arrow" + way, () => Belt("Pieces/Arrow" + way, "Pieces/ArrowLight" + way));
    }

    static SceneObject Belt(string drawing, string light)
    {
        var shape = new SceneObject("Belt");
        new SceneObject("image", shape).Add(new Sprite(drawing));
        new SceneObject("light", shape) { Position = new(0, 0, -0.1f) }.Add(new Sprite(light));
        return shape;
    }

    static SceneObject Variants(params string[] drawings)
    {
        var shape = new SceneObject("Variants");
        var image = new SceneObject("image", shape);
        image.Add(new Sprite(drawings[0]));
        image.Add(new RandomSprite(drawings)).UpdateIndex(0);
        return shape;
    }
}
