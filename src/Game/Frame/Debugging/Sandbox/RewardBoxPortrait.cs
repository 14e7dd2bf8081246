namespace Quenvell.UI;

/// <summary>A box that bobs and turns. After a few seconds it flies away, then the animation restarts.</summary>
public sealed class RewardBoxPortrait : Portrait
{
    private const float Amplitude = 0.5f;
    private const float RotationSpeed = 50;
    private const float SpeedOverLifegain = 60;
    private const float FlyAfterSeconds = 5;
    private const float FlySpeed = 5;
    private const float FlySpeedAcceleration = 2;
    private const float SecondsToReturn = 9;

    private GameTime _time = null!;
    private Mesh _box = null!;
    private Material _solid = null!;
    private float _age;
    private float _height;
    private float _speed;
    private float _angle;

    public RewardBoxPortrait() => Distance = 40;

    public void Init(RenderAssets assets, GameTime time)
    {
        _box = assets.Mesh("Entropy/Dice");
        _solid = assets.Material("Rendering/Solid");
        _time = time;
    }

    public override void Draw(Frame frame) =>
        frame.Add(_solid, _box, Instance.Model(Matrix4x4.CreateScale(3) * Matrix4x4.CreateRotationY(_angle) * Matrix4x4.CreateTranslation(0, _height, 0)));

    protected override void Updated()
    {
        _age += _time.Delta;
        if (_age > SecondsToReturn) (_age, _speed) = (0, 0);
        var flight = Math.Max(0, _age - FlyAfterSeconds);
        _angle += float.DegreesToRadians(RotationSpeed + SpeedOverLifegain * flight) * _time.Delta;
        if (flight == 0)
        {
            _height = Amplitude * MathF.Sin(_age);
            return;
        }

        _speed = Math.Min(FlySpeed, _speed + FlySpeedAcceleration * _time.Delta);
        _height += _speed * _time.Delta;
    }
}
