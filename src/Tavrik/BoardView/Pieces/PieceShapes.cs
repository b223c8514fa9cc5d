namespace Tavrik.Game;

/// <summary>The kinds of pieces that are more than their drawing.</summary>
public static class PieceShapes
{
    public static void AddTo(Templates templates) =>
        // What flies to become a dish looks like the dish.
        templates.Add("Pieces/PowerFood",
            static () => Variants("Pieces/DishLine", "Pieces/DishCross", "Pieces/DishPower", "Pieces/PowerFood"));

    static SceneObject Variants(params string[] drawings)
    {
        var shape = new SceneObject("Variants");
        var image = new SceneObject("image", shape);
        image.Add(new Sprite(drawings[0]));
        image.Add(new RandomSprite(drawings)).UpdateIndex(0);
        return shape;
    }
}
