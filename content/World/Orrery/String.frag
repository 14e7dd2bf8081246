#include "Rendering/Common.glsl"
in vec2 q;
in vec3 light;
flat in vec3 marks;
out vec4 o;
uniform float time;

// Distance in pixels along the ring to the nearest of so many evenly spaced marks. Negative on one side.
float beside(float count, float turned) { return (abs(fract(q.x * count - turned) - 0.5) - 0.5) * marks.z / count; }

void main()
{
    float far = abs(q.y), soft = max(0.0, 1.0 - far / 9.0), line = exp(-far * far * 0.9) + 0.20 * soft * soft * soft;
    if (marks.x > 0.0)
    {
        float pearl = length(vec2(beside(marks.x, time * 0.05), q.y));
        line += 2.2 * smoothstep(3.2, 1.8, pearl) + 0.5 * sat(1.0 - pearl / 9.0);
    }

    if (marks.y > 0.0)
    {
        float notch = beside(marks.y, 0.0), fifth = step(abs(beside(marks.y / 5.0, 0.0)), 2.0);
        line += 0.55 * exp(-notch * notch * 0.9) * step(0.0, q.y) * step(q.y, 4.0 + 4.0 * fifth);
    }

    o = vec4(light * line, 0.0);
}
